import type { ComponentProps } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';
import type { useField } from '@/utils/useField';

import { CustomInput } from './CustomInput';

interface FieldProps extends ComponentProps<typeof CustomInput> {
  field: ReturnType<typeof useField>;
}

/** A form's field with its message below. */
export function Field({ field, ...input }: FieldProps) {
  return (
    <View>
      <CustomInput {...field.input} {...input} />
      <FieldError text={field.error} />
    </View>
  );
}

/** What is wrong, for fields and steps that show it in a place of their own. */
export const FieldError = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) =>
  text !== '' && (
    <Text aria-live="polite" style={[styles.error, style]}>
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  error: { ...Fonts.fontMedium, ...Fonts.small, marginTop: 4, marginHorizontal: 4, color: Colors.red },
});
