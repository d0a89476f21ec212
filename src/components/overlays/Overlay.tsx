import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useSyncExternalStore } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, type GestureResponderEvent } from 'react-native';

import { Layer, type LayerProps } from '@/platform/Layer';
import { useBackAction } from '@/platform/useBackAction';

import { ToastHost } from './ToastHost';

export interface OverlayProps extends LayerProps {
  visible?: boolean;
}

/** False around a part of a screen that is kept but hidden: an answer that comes late opens nothing over its neighbour. */
export const PartOnView = createContext(true);

/** Whether the screen around this is on view, and its part. What belongs to no screen always is. */
export function useOnView() {
  const part = useContext(PartOnView);
  const screen = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, listener));
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true) && part;
}

/**
 * Phones tell of a touch wherever the overlay is written, too, and a swipe in a dialog would turn the tabs beneath.
 * Browsers don't, and need the event further up for their presses.
 */
const keepTouch =
  Platform.OS === 'web' ? undefined : (event: GestureResponderEvent) => event.stopPropagation();

/**
 * What lies over the screen: sheets, dialogs, pickers. It never lies over another one, which a notification or a link
 * from outside may open, and is there again when the user comes back.
 */
export function Overlay({ visible = true, children, ...layer }: OverlayProps) {
  const isShown = useOnView() && visible;
  // A phone asks the layer itself; a browser would step back beneath it.
  useBackAction(() => {
    layer.onRequestClose?.();
    return true;
  }, isShown);
  // Mounted only while shown: layers lie upon one another in the order in which they were mounted.
  if (!isShown) return null;
  return (
    <Layer {...layer}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill} onTouchStart={keepTouch}>
        {children}
      </KeyboardAvoidingView>
      {/* The app's own host lies beneath the layer. */}
      <ToastHost />
    </Layer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
