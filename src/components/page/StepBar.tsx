import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useBackAction } from '@/platform/useBackAction';

import { ButtonPair } from '../buttons/ButtonPair';
import { UIButton } from '../buttons/UIButton';
import { UIOutlineButton } from '../buttons/UIOutlineButton';
import { ConfirmSheet } from '../overlays/ConfirmSheet';
import { Overlay } from '../overlays/Overlay';
import type { SheetHandle } from '../overlays/Sheet';
import { FootBar } from './FootBar';

export interface StepExit {
  onExit: () => void;
  /** Comes first, with what the other answer says. Without it nothing would be lost. */
  ask?: { question: string; no: string };
  /** The system's Back asks too. */
  holdsBack?: boolean;
}

export interface StepBarProps {
  action?: string;
  /** Pale while something is missing; a press may still say what. */
  ready: boolean;
  /** Takes no press at all. */
  disabled?: boolean;
  loading?: boolean;
  onAction: () => void;
  exit: StepExit;
  /** Ends the page instead of standing at the foot of the screen. */
  inline?: boolean;
}

/** The way out and the way on, at the foot of each step of a wizard or checkout. */
export function StepBar(props: StepBarProps) {
  const { action = 'Next', ready, disabled, loading = false, onAction, exit, inline = false } = props;
  const { onExit, ask, holdsBack = false } = exit;
  const sheet = useRef<SheetHandle>(null);
  const leave = () => (ask ? sheet.current?.present() : onExit());
  useBackAction(() => {
    if (!loading) leave();
    return true;
  }, useIsFocused() && holdsBack);

  const buttons = (
    <ButtonPair style={styles.pair}>
      <UIOutlineButton text="Exit" size="large" disabled={loading} onPress={leave} />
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
      {ask && (
        <ConfirmSheet ref={sheet} {...ask} yes="Exit" onYes={onExit} onNo={() => sheet.current?.dismiss()} />
      )}
      {/* What is changed after the press wouldn't be saved. */}
      <Overlay aria-label="Please wait" visible={loading} takesBack={false} />
    </>
  );
}

const styles = StyleSheet.create({ pair: { flexGrow: 1 } });
