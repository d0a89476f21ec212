import { useEffect, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfigParams, type ToastShowParams } from 'react-native-toast-message';

import { BELL_ICON, CROSS_ICON } from '@/assets';
import { inertWhile } from '@/platform/inert';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

import { Image } from '../media/Image';

const SHOWN_FOR = 4000;
/** Clear of the way back. */
const BELOW_HEADER = 60;

type Kind = 'success' | 'error';

let latest: { type: Kind; text1: string; text2?: string; until: number } | undefined;

function show(type: Kind, text1: string, text2?: string) {
  latest = { type, text1, text2, until: Date.now() + SHOWN_FOR };
  showLatest();
}

function showLatest(options?: ToastShowParams) {
  const shown = latest;
  if (!shown || shown.until <= Date.now()) return;
  const onHide = () => {
    if (latest === shown) latest = undefined;
  };
  Toast.show({ ...shown, visibilityTime: shown.until - Date.now(), onHide, ...options });
}

export const successToast = (text1: string, text2?: string) => show('success', text1, text2);
export const errorToast = (text1: string, text2?: string) => show('error', text1, text2);

const banner = (params: ToastConfigParams<unknown>) => <Banner {...params} />;
const config = { success: banner, error: banner };

/** It is on the screen already, so it mustn't slide in again. */
const moveLatest = () => showLatest({ animationConfig: { enter: { type: 'timing', duration: 0 } } });

/** The hosts there are, the uppermost last. */
let hosts: object[] = [];
const listeners = new Set<() => void>();

function setHosts(changed: object[]) {
  hosts = changed;
  listeners.forEach((listener) => listener());
}
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Where banners appear: one host lies over the app and one in each overlay, and only the uppermost draws them. A
 * banner moves along when an overlay opens or closes, or "Saved" would go away with the sheet that it speaks of.
 */
export function ToastHost() {
  const { top } = useSafeAreaInsets();
  const [host] = useState(() => ({}));
  const isUppermost = useSyncExternalStore(subscribe, () => hosts.at(-1) === host);
  useEffect(() => {
    setHosts([...hosts, host]);
    return () => setHosts(hosts.filter((other) => other !== host));
  }, [host]);
  useEffect(() => {
    if (isUppermost) moveLatest();
  }, [isUppermost]);
  return (
    <View style={styles.host}>{isUppermost && <Toast config={config} topOffset={top + BELOW_HEADER} />}</View>
  );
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
  host: { ...StyleSheet.absoluteFill, zIndex: 9999, pointerEvents: 'box-none' },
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
