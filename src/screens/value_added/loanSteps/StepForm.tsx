import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ChoiceButtons, type ChoiceButtonsProps } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { Locked } from '@/components/fields/Locked';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Fonts, Texts } from '@/theme';

export const NOT_COMPLETE = 'Please fill all the fields correctly';

interface StepFormProps {
  button: string;
  /** All that is asked for is there. */
  isComplete: boolean;
  busy: boolean;
  onSend: () => void;
  children: ReactNode;
}

export const StepForm = ({ button, isComplete, busy, onSend, children }: StepFormProps) => (
  <View style={styles.form}>
    <Locked when={busy} style={styles.form}>
      {children}
    </Locked>
    <UIButton
      text={button}
      type="secondary"
      size="large"
      loading={busy}
      disabled={busy || !isComplete}
      onPress={onSend}
    />
  </View>
);

interface QuestionProps {
  text: string;
  children: ReactNode;
}

export const Question = ({ text, children }: QuestionProps) => (
  <View>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

interface ChoiceProps extends Pick<ChoiceButtonsProps<string>, 'options'> {
  label: string;
  field: { value: string; reset: (text: string) => void };
  /** Nothing of the applicant's is logged but which of two buttons was pressed. */
  isLogged?: boolean;
}

/** A question that is answered by a press. */
export function Choice({ label, options, field, isLogged = false }: ChoiceProps) {
  const choose = (value: string) => {
    field.reset(value);
    if (isLogged) void logEvent(`loan_step_${value}_mobile_click`, ScreenNames.CAR_LOANS);
  };
  return (
    <Question text={label}>
      <ChoiceButtons
        label={label}
        options={options}
        value={field.value}
        onChange={choose}
        style={styles.choice}
      />
    </Question>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  choice: { marginTop: 6 },
  text: { ...Texts.text, ...Fonts.fontSemiBold, color: Colors.darkText },
});
