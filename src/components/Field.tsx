import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { GlobalStyle } from '@/theme';
import type { useField } from '@/utils/useField';

import { CustomInput } from './kit/CustomInput';

interface FieldProps extends ComponentProps<typeof CustomInput> {
  field: ReturnType<typeof useField>;
}

/** A form's field with its message below. */
export function Field({ field, ...input }: FieldProps) {
  return (
    <View>
      <CustomInput {...field.input} {...input} />
      {field.error !== '' && (
        <Text accessibilityLiveRegion="polite" style={GlobalStyle.errorText}>
          {field.error}
        </Text>
      )}
    </View>
  );
}
