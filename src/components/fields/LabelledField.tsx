import { Children, type ReactNode } from 'react';
import { View, type TextInputProps, type ViewProps } from 'react-native';

import { styles } from './LabelledField.styles';
import { UITextInput } from './UITextInput';

/** What a form field shows and tells; `useField` gives it. */
export interface FieldState {
  input: { value: string; error: string; onChangeText: (text: string) => void; onFocus?: () => void };
}

interface LabelledFieldProps extends TextInputProps {
  label: string;
  field: FieldState;
  /** Before the text, such as a currency's sign. */
  icon?: ReactNode;
}

/** A field with its label above and its message below. */
export function LabelledField({ label, field, ...props }: LabelledFieldProps) {
  return (
    <UITextInput
      labelText={label}
      labelStyles={styles.label}
      containerStyle={[styles.box, field.input.error !== '' && styles.invalid]}
      inputStyle={styles.text}
      errorStyle={styles.message}
      {...field.input}
      {...props}
    />
  );
}

/** Two short fields side by side. */
export const FieldPair = ({ onLayout, children }: Pick<ViewProps, 'onLayout' | 'children'>) => (
  <View style={styles.pair} onLayout={onLayout}>
    {Children.toArray(children).map((field, index) => (
      <View key={index} style={styles.half}>
        {field}
      </View>
    ))}
  </View>
);
