import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfigParams, type ToastShowParams } from 'react-native-toast-message';

import { BELL_ICON, CROSS_ICON } from '@/assets';
import { inertWhile } from '@/platform/inert';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

import { Image } from '../media/Image';

/** Clear of the way back. */
const BELOW_HEADER = 60;

const banner = (params: ToastConfigParams<unknown>) => <Banner {...params} />;
const config = { success: banner, error: banner };

export const showBanner = (params: ToastShowParams) => Toast.show(params);

/** Draws the banners of `toasts`. `onReady` may show one right away. */
export function Banners({ onReady }: { onReady: () => void }) {
  const { top } = useSafeAreaInsets();
  useEffect(onReady, [onReady]);
  return <Toast config={config} topOffset={top + BELOW_HEADER} />;
}

function Banner({ type, text1, text2, isVisible, hide }: ToastConfigParams<unknown>) {
  return (
    <View
      // A banner that has gone waits above the screen for the next one.
      ref={inertWhile(!isVisible)}
      aria-hidden={!isVisible}
      style={[styles.banner, type === 'error' ? styles.error : styles.success]}
    >
      <Image source={BELL_ICON} style={styles.bell} />
      <View style={styles.texts} role="alert" aria-live="polite">
        <Text style={styles.title}>{text1}</Text>
        {text2 ? <Text style={styles.text}>{text2}</Text> : null}
      </View>
      <Pressable role="button" aria-label="Dismiss" style={styles.dismiss} onPress={() => hide()}>
        <Image source={CROSS_ICON} style={styles.cross} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '92%',
    maxWidth: 480,
    minHeight: 60,
    paddingVertical: 10,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 6,
    ...Shadows.floating,
  },
  success: { backgroundColor: '#4caf50' },
  error: { backgroundColor: '#f44336' },
  bell: { width: 25, height: 25, borderRadius: 15 },
  texts: { flex: 1, paddingHorizontal: 12 },
  title: { ...Texts.row, ...Fonts.fontBold, color: Colors.white },
  text: { ...Texts.row, color: Colors.white },
  /** To the banner's edges. Browsers know no `hitSlop`. */
  dismiss: { margin: -10, padding: 10 },
  cross: { width: 20, height: 20, borderRadius: 15 },
});
