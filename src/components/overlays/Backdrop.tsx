import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Lies behind an open menu and over all else: a tap beside the menu closes it, and does nothing more. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <View
    style={[StyleSheet.absoluteFill, style]}
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
  />
);
