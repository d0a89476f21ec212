import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useSyncExternalStore } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, type ModalProps } from 'react-native';

import { useBackAction } from '@/platform/useBackAction';

import { ToastHost } from './toasts';

export interface OverlayProps extends Omit<ModalProps, 'onRequestClose'> {
  /** What screen readers call it. */
  'aria-label': string;
  /** Answers a phone's or a browser's Back, the Escape key and VoiceOver's gesture for leaving. */
  onRequestClose?: () => void;
  /** False where the screen beneath deals with a browser's Back. */
  takesBack?: boolean;
}

/** False around a part of a screen that is kept but hidden: an answer that comes late opens nothing over its neighbour. */
export const PartOnView = createContext(true);

/** Whether the screen around this is on view, and its part. What belongs to no screen always is. */
function useOnView() {
  const part = useContext(PartOnView);
  const screen = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, listener));
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true) && part;
}

/**
 * What lies over the screen: sheets, dialogs, pickers. It never lies over another one, which a notification or a link
 * from outside may open, and is there again when the user comes back.
 */
export function Overlay({
  visible = true,
  onRequestClose,
  takesBack = true,
  children,
  ...modal
}: OverlayProps) {
  const isShown = useOnView() && visible;
  // A phone asks the modal itself; a browser would step back beneath it.
  useBackAction(() => {
    onRequestClose?.();
    return true;
  }, isShown && takesBack);
  // Mounted only while shown: browsers stack modals in the order in which they were mounted.
  if (!isShown) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
      {...modal}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.fill} onAccessibilityEscape={onRequestClose}>
        {children}
      </KeyboardAvoidingView>
      {/* The app's own host lies beneath a native modal. */}
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
