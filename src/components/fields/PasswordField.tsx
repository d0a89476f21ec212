import type { ComponentProps } from 'react';

import { Field } from './Field';

/** Hides its text until the eye is pressed. */
export const PasswordField = (props: ComponentProps<typeof Field>) => (
  <Field
    secureTextEntry
    isPassword
    autoCapitalize="none"
    // Once the eye shows it, it's a text like any other to keyboards and spell checkers, which learn and send words.
    autoCorrect={false}
    spellCheck={false}
    autoComplete="new-password"
    {...props}
  />
);
