import { NUM_REGEX } from './patterns';
import { useForm, type FieldRules, type Rule } from './useForm';

/** For `accepts`: nothing but digits ever stands in the field. */
export const digitsOnly = (text: string) => text === '' || NUM_REGEX.test(text);

const ANYTHING = /^/;

/** The message for an empty text, then the one for a text that doesn't fit the pattern. */
export const rule =
  (empty: string, pattern = ANYTHING, wrong = ''): Rule =>
  (text) => {
    if (text === '') return empty;
    return pattern.test(text) ? '' : wrong;
  };

interface FieldOptions extends FieldRules {
  initial?: string;
  follows?: boolean;
}

/** A form's field that stands alone. `input` goes to the control as it is. */
export const useField = ({ initial, follows, ...rules }: FieldOptions = {}) =>
  useForm({ only: rules }, { only: initial }, { follows }).fields.only;

/** Checks every field, so that all messages show at once. */
export const checkAll = (...fields: { check: () => boolean }[]) =>
  fields.map((field) => field.check()).every(Boolean);
