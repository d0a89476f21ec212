import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

import { UIButton, type UIButtonProps } from './UIButton';

/** The second button of a pair. */
export function UIOutlineButton({ size, containerStyle, buttonStyle, textStyle, ...button }: UIButtonProps) {
  return (
    <UIButton
      type="outline"
      size={size}
      containerStyle={[styles.container, containerStyle]}
      buttonStyle={[styles.button, buttonStyle]}
      // A large one stands beside another kind of button, and their texts must match.
      textStyle={[size !== 'large' && styles.title, textStyle]}
      {...button}
    />
  );
}

const styles = StyleSheet.create({
  container: { borderRadius: 10, borderWidth: 0, ...Shadows.card },
  button: { borderRadius: 10, borderWidth: 2, borderColor: Colors.labelColor },
  title: { fontSize: 18, lineHeight: 22 },
});
