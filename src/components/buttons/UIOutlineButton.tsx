import { UIButton, type UIButtonProps } from './UIButton';
import { styles } from './UIOutlineButton.styles';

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
