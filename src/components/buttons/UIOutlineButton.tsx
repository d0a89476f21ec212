import { UIButton, type UIButtonProps } from './UIButton';
import { styles } from './UIOutlineButton.styles';

/** The second button of a pair. */
export function UIOutlineButton({ containerStyle, buttonStyle, textStyle, ...button }: UIButtonProps) {
  return (
    <UIButton
      type="outline"
      containerStyle={[styles.container, containerStyle]}
      buttonStyle={[styles.button, buttonStyle]}
      textStyle={[styles.title, textStyle]}
      {...button}
    />
  );
}
