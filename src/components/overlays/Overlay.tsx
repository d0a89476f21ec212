import { KeyboardAvoidingView, Modal, StyleSheet, type ModalProps } from 'react-native';

import { useBackAction } from '@/platform/useBackAction';

import { ToastHost } from './toasts';

export interface OverlayProps extends Omit<ModalProps, 'onRequestClose'> {
  /** What screen readers call it. */
  'aria-label': string;
  /** Answers a phone's or a browser's Back, the Escape key and VoiceOver's gesture for leaving. */
  onRequestClose?: () => void;
}

/** What lies over the screen: sheets, dialogs, pickers. */
export function Overlay({ visible = true, onRequestClose, children, ...modal }: OverlayProps) {
  // A phone asks the modal itself; a browser would step back beneath it.
  useBackAction(() => {
    onRequestClose?.();
    return true;
  }, visible);
  // Mounted only while shown: browsers stack modals in the order in which they were mounted.
  if (!visible) return null;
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
