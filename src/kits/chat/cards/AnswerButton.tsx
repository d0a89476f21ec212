import { UIButton, type UIButtonProps } from '@/components/buttons/UIButton';

import { styles } from './cards.styles';

interface AnswerButtonProps extends UIButtonProps {
  /** There is nothing to answer any more. */
  past: boolean;
}

/** On the card of what somebody proposes: grey once that no longer stands. */
export const AnswerButton = (props: AnswerButtonProps) => {
  const { past, disabled, type, kind, containerStyle, ...button } = props;
  return past ? (
    <UIButton
      size="small"
      done
      type={type === 'outline' ? type : 'primary'}
      containerStyle={type === 'outline' ? styles.pastOutline : styles.past}
      textStyle={styles.pastText}
      {...button}
    />
  ) : (
    <UIButton
      size="small"
      disabled={disabled}
      type={type}
      kind={kind}
      containerStyle={containerStyle}
      {...button}
    />
  );
};
