import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { latestToast, onToast, type Toast } from '@/utils/toasts';

import { ErrorBoundary } from '../states/ErrorBoundary';
import { later } from '../states/later';

const SHOWN_FOR = 4000;

/** The first screen doesn't wait for what draws the banners; one that comes before it is shown as soon as it's there. */
let drawing: typeof import('./Banners') | undefined;
const Banners = later(async () => {
  drawing = await import('./Banners');
  return drawing.Banners;
}, null);

let shown: { toast: Toast; until: number } | undefined;

function showLatest(options?: object) {
  const toast = latestToast();
  if (!drawing || !toast) return;
  if (shown?.toast !== toast) shown = { toast, until: Date.now() + SHOWN_FOR };
  const banner = shown;
  if (banner.until <= Date.now()) return;
  const onHide = () => {
    banner.until = 0;
  };
  drawing.showBanner({ ...toast, visibilityTime: banner.until - Date.now(), onHide, ...options });
}
onToast(() => showLatest());

/** It is on the screen already, so it mustn't slide in again. */
const moveLatest = () => showLatest({ animationConfig: { enter: { type: 'timing', duration: 0 } } });

/** The hosts there are, the uppermost last. */
let hosts: object[] = [];
const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
function setHosts(changed: object[]) {
  hosts = changed;
  listeners.forEach((listener) => listener());
}

/**
 * Where banners appear: one host lies over the app and one in each overlay, and only the uppermost draws them. A
 * banner moves along when an overlay opens or closes, or "Saved" would go away with the sheet that it speaks of.
 */
export function ToastHost() {
  const [host] = useState(() => ({}));
  const isUppermost = useSyncExternalStore(subscribe, () => hosts.at(-1) === host);
  const message = useSyncExternalStore(onToast, latestToast);
  useEffect(() => {
    setHosts([...hosts, host]);
    return () => setHosts(hosts.filter((other) => other !== host));
  }, [host]);
  return (
    <View style={styles.host}>
      {isUppermost && (
        // A browser that couldn't load the file asks for it again with the next message.
        <ErrorBoundary instead={() => null} retryOn={message}>
          <Banners onReady={moveLatest} />
        </ErrorBoundary>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, zIndex: 9999, pointerEvents: 'box-none' },
});
