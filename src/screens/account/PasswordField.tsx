import type { ComponentProps } from 'react';

import { Field } from '@/components/Field';

/** Hidden until its eye is pressed. */
export const PasswordField = (props: ComponentProps<typeof Field>) => (
  <Field secureTextEntry isPassword autoCapitalize="none" {...props} />
);
