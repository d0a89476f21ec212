import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Shadows } from '@/theme';

import { Overlay, type OverlayProps } from './Overlay';
import { CloseMark } from '../buttons/CloseMark';

interface UIModalProps extends OverlayProps {
  showClose?: boolean;
  /** Presses beside the controls do nothing. */
  disableBackTouch?: boolean;
  /** Darkens the screen behind the card. */
  dimmed?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Fields and links of a browser take clicks, but leave the touch to what lies beneath them. */
const takesClicks = (target: unknown) =>
  Platform.OS === 'web' &&
  target instanceof Element &&
  target.closest('input, textarea, a, [role=link]') !== null;

/** A card in the middle of the screen. A press that no control in it takes closes it; a phone's back button doesn't. */
export function UIModal({
  visible = false,
  showClose = true,
  onRequestClose,
  disableBackTouch = false,
  dimmed = false,
  containerStyle,
  children,
  ...modal
}: UIModalProps) {
  const closable = showClose || !disableBackTouch;
  return (
    <Overlay
      {...modal}
      animationType="slide"
      visible={visible}
      onRequestClose={Platform.select({ web: closable ? onRequestClose : undefined })}
    >
      <View
        testID="modal-background"
        style={[styles.background, dimmed && styles.dimmed]}
        onStartShouldSetResponder={() => !disableBackTouch}
        onResponderRelease={({ target }) => !takesClicks(target) && onRequestClose?.()}
      >
        <View style={[styles.card, containerStyle]}>
          {children}
          {showClose ? <CloseMark style={styles.close} onPress={onRequestClose} /> : null}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '80%',
    minHeight: 100,
    padding: 20,
    borderRadius: 30,
    backgroundColor: Colors.white,
    ...Shadows.dialog,
  },
  close: { position: 'absolute', top: 10, right: 15 },
});
