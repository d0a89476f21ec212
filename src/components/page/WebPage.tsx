import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getNetworkState, onNetworkBack } from '@/platform/network';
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
  /** What ended without a network was no page: it's loaded anew once there is one. */
  const [endedOffline, setEndedOffline] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!endedOffline) return;
    return onNetworkBack(() => {
      setEndedOffline(false);
      setLoadedUrl(undefined);
      setAttempt((before) => before + 1);
    });
  }, [endedOffline]);

  const onLoadEnd = () => {
    setLoadedUrl(page.url);
    getNetworkState().then(({ connected }) => setEndedOffline(!connected), console.warn);
  };
  return (
    <View style={styles.page}>
      <WebFrame key={attempt} {...page} onLoadEnd={onLoadEnd} />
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
