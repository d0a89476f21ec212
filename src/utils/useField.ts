import { useState } from 'react';

import { NUM_REGEX } from './patterns';

/** The message for a text, or '' where it is fine. */
type Rule = (text: string) => string;

interface FieldOptions {
  initial?: string;
  /** Any other change is refused, and the field keeps its text. */
  accepts?: (text: string) => boolean;
  /** The form in which a typed text is kept: in capitals, in groups … */
  keeps?: (text: string) => string;
  /** Runs on every change, with the text as typed. */
  typed?: Rule;
  /** Runs on `check`, when the form is sent; without it, the rule for typing. */
  sent?: Rule;
}

/** For `accepts`: nothing but digits ever stands in the field. */
export const digitsOnly = (text: string) => text === '' || NUM_REGEX.test(text);

const fine: Rule = () => '';
const ANYTHING = /^/;

/** The message for an empty text, then the one for a text that doesn't fit the pattern. */
export const rule =
  (empty: string, pattern = ANYTHING, wrong = ''): Rule =>
  (text) => {
    if (text === '') return empty;
    return pattern.test(text) ? '' : wrong;
  };

/** The text of a form's field with its message. `input` goes to the field as it is. */
export function useField({
  initial = '',
  accepts = () => true,
  keeps = (text) => text,
  typed = fine,
  sent = typed,
}: FieldOptions = {}) {
  const [value, setValue] = useState(initial);
  const [error, setError] = useState('');

  return {
    value,
    error,
    setError,
    /** Without a check: for what the user didn't type. */
    reset: (text = initial) => {
      setValue(text);
      setError('');
    },
    check: () => {
      const message = sent(value);
      setError(message);
      return message === '';
    },
    input: {
      value,
      error,
      onChangeText: (text: string) => {
        if (!accepts(text)) return;
        setError(typed(text));
        setValue(keeps(text));
      },
      onFocus: () => setError(''),
    },
  };
}

/** Checks every field, so that all messages show at once. */
export const checkAll = (...fields: { check: () => boolean }[]) =>
  fields.map((field) => field.check()).every(Boolean);
