import type { ComponentProps } from 'react';

import { digitsOnly } from '@/utils/useField';

import { UITextInput } from './UITextInput';

/** Keeps its text when anything but digits is typed or pasted. */
export function DigitsField({ onChangeText, ...input }: ComponentProps<typeof UITextInput>) {
  return (
    <UITextInput
      keyboardType="number-pad"
      {...input}
      onChangeText={(text) => digitsOnly(text) && onChangeText?.(text)}
    />
  );
}
