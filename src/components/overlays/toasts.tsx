import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '../states/ErrorBoundary';
import { later } from '../states/later';

const SHOWN_FOR = 4000;

type Kind = 'success' | 'error';

let latest: { type: Kind; text1: string; text2?: string; until: number } | undefined;

/** The first screen doesn't wait for what draws the banners; one that comes before it is shown as soon as it's there. */
let drawing: typeof import('./Banners') | undefined;
const Banners = later(async () => {
  drawing = await import('./Banners');
  return drawing.Banners;
}, null);

/** The hosts there are, the uppermost last. */
let hosts: object[] = [];
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

function show(type: Kind, text1: string, text2?: string) {
  latest = { type, text1, text2, until: Date.now() + SHOWN_FOR };
  showLatest();
  tell();
}

function showLatest(options?: object) {
  const shown = latest;
  if (!shown || shown.until <= Date.now()) return;
  const onHide = () => {
    if (latest === shown) latest = undefined;
  };
  drawing?.showBanner({ ...shown, visibilityTime: shown.until - Date.now(), onHide, ...options });
}

export const successToast = (text1: string, text2?: string) => show('success', text1, text2);
export const errorToast = (text1: string, text2?: string) => show('error', text1, text2);

/** It is on the screen already, so it mustn't slide in again. */
const moveLatest = () => showLatest({ animationConfig: { enter: { type: 'timing', duration: 0 } } });

function setHosts(changed: object[]) {
  hosts = changed;
  tell();
}

/**
 * Where banners appear: one host lies over the app and one in each overlay, and only the uppermost draws them. A
 * banner moves along when an overlay opens or closes, or "Saved" would go away with the sheet that it speaks of.
 */
export function ToastHost() {
  const [host] = useState(() => ({}));
  const isUppermost = useSyncExternalStore(subscribe, () => hosts.at(-1) === host);
  const message = useSyncExternalStore(subscribe, () => latest);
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
