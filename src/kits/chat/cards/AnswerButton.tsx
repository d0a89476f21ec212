import { UIButton, type UIButtonProps } from '@/components/buttons/UIButton';

import { styles } from './cards.styles';

interface AnswerButtonProps extends UIButtonProps {
  /** There is nothing to answer any more. */
  past: boolean;
}

/** On the card of what somebody proposes: grey once that no longer stands. */
export const AnswerButton = ({ past, disabled, ...button }: AnswerButtonProps) => (
  <UIButton
    size="small"
    disabled={disabled || past}
    done={past}
    containerStyle={past && styles.past}
    buttonStyle={past && styles.pastFill}
    textStyle={past && styles.pastText}
    {...button}
  />
);
