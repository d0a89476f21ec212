import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonPair } from '../buttons/ButtonPair';
import { UIButton } from '../buttons/UIButton';
import { UIOutlineButton } from '../buttons/UIOutlineButton';
import { Overlay } from '../overlays/Overlay';
import { useExitQuestion, type ExitQuestion } from '../overlays/useExitQuestion';
import { FootBar } from './FootBar';

export interface StepExit {
  onExit: () => void;
  /** Comes first. Without it nothing would be lost. */
  ask?: ExitQuestion;
}

export interface StepBarHandle {
  /** For what else would end the step: what isn't saved is asked about first. */
  leaveFor: (next: () => void) => void;
}

export interface StepBarProps {
  ref?: Ref<StepBarHandle>;
  action?: string;
  /** Pale while something is missing; a press may still say what. */
  ready: boolean;
  /** Takes no press at all. */
  disabled?: boolean;
  loading?: boolean;
  onAction: () => void;
  /** Would be lost: every way off the page asks too. */
  unsaved?: boolean;
  exit: StepExit;
  /** Ends the page instead of standing at the foot of the screen. */
  inline?: boolean;
}

/** The way out and the way on, at the foot of each step of a wizard or checkout. */
export function StepBar(props: StepBarProps) {
  const { ref, action = 'Next', ready, disabled, loading = false, onAction, inline = false } = props;
  const { unsaved = false, exit } = props;
  const { onExit, ask } = exit;
  const { askBefore, sheet } = useExitQuestion(unsaved, ask);
  useImperativeHandle(ref, () => ({ leaveFor: (next) => (unsaved ? askBefore(next) : next()) }));

  const buttons = (
    <ButtonPair style={styles.pair}>
      <UIOutlineButton
        text="Exit"
        size="large"
        disabled={loading}
        onPress={() => (ask ? askBefore(onExit) : onExit())}
      />
      <UIButton
        text={action}
        type="secondary"
        size="large"
        pale={!ready || disabled}
        loading={loading}
        disabled={disabled || loading}
        onPress={onAction}
      />
    </ButtonPair>
  );
  return (
    <>
      {inline ? buttons : <FootBar below>{buttons}</FootBar>}
      {sheet}
      {/* What is changed after the press wouldn't be saved. */}
      <Overlay aria-label="Please wait" visible={loading} />
    </>
  );
}

const styles = StyleSheet.create({ pair: { flexGrow: 1 } });
