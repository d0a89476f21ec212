import type { ComponentProps } from 'react';

import { Field } from './Field';

/** Hides its text until the eye is pressed. */
export const PasswordField = (props: ComponentProps<typeof Field>) => (
  <Field secureTextEntry isPassword autoCapitalize="none" autoComplete="new-password" {...props} />
);
