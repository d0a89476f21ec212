import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { WebFrame, type WebFrameProps } from '@/platform/WebFrame';
import { Colors, Shadows } from '@/theme';

import { LoadingMark } from '../states/LoadingMark';

interface WebPageProps extends Omit<WebFrameProps, 'onLoadEnd'> {
  /** Puts a close mark over the page. */
  onClose?: () => void;
  closeSide?: 'left' | 'right';
}

/** A page of the web that fills its place. */
export function WebPage({ onClose, closeSide = 'left', ...page }: WebPageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  return (
    <View style={styles.page}>
      <WebFrame {...page} onLoadEnd={() => setLoadedUrl(page.url)} />
      {loadedUrl !== page.url && (
        <View style={styles.cover}>
          <LoadingMark />
        </View>
      )}
      {onClose && (
        <Pressable
          role="button"
          aria-label="Close"
          style={[styles.close, { [closeSide]: 10 }]}
          onPress={onClose}
        >
          <Ionicons name="close" size={28} color={Colors.black} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
  close: {
    position: 'absolute',
    top: 10,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
});
