import { useState } from 'react';

/** The message for a text, or '' where it is fine. */
export type Rule = (text: string) => string;

export interface FieldRules {
  /** Any other change is refused, and the field keeps its text. */
  accepts?: (text: string) => boolean;
  /** The form in which a typed text is kept: in capitals, in groups … */
  keeps?: (text: string) => string;
  /** Runs on every change, with the text as typed. */
  typed?: Rule;
  /** Runs on `check`, when the form is sent; without it, the rule for typing. */
  sent?: Rule;
}

interface Typed {
  /** Absent until somebody has typed, though there may be a message. */
  value?: string;
  error?: string;
}

const anything = () => true;
const asTyped = (text: string) => text;

type Texts<Name extends string> = Partial<Record<Name, string>>;

/**
 * The texts of a form with their messages. The initial ones are those of the first call: a record that is read again
 * doesn't wipe what was typed. Rules may change with each call, as with the choice of another role.
 */
export function useForm<Name extends string>(
  rules: Record<Name, FieldRules>,
  initial: Texts<NoInfer<Name>> = {},
  /** What nobody has typed yet keeps up with `initial`, where that is a record which others change too. */
  { follows = false } = {},
) {
  const names = Object.keys(rules) as Name[];
  const [typed, setTyped] = useState<Partial<Record<Name, Typed>>>({});
  const [first] = useState(initial);
  const start = follows ? initial : first;

  const valueOf = (name: Name) => typed[name]?.value ?? start[name] ?? '';
  const change = (name: Name, next: (before: Typed) => Typed) =>
    setTyped((state) => ({ ...state, [name]: { ...state[name], ...next(state[name] ?? {}) } }));

  const fieldOf = (name: Name) => {
    const value = valueOf(name);
    const error = typed[name]?.error ?? '';
    const { accepts = anything, keeps = asTyped, typed: whileTyping, sent } = rules[name];
    const setError = (message: string | ((own: string) => string)) =>
      change(name, ({ error: own = '' }) => ({
        error: typeof message === 'string' ? message : message(own),
      }));
    return {
      value,
      error,
      changed: value !== (start[name] ?? ''),
      setError,
      /** Without a check: for what the user didn't type. */
      reset: (text?: string) => change(name, () => ({ value: text, error: '' })),
      check: () => {
        const message = (sent ?? whileTyping)?.(value) ?? '';
        setError(message);
        return message === '';
      },
      input: {
        value,
        error,
        onChangeText: (text: string) => {
          if (!accepts(text)) return;
          change(name, () => ({ value: keeps(text), error: whileTyping?.(text) ?? '' }));
        },
        onFocus: () => setError(''),
      },
    };
  };
  const fields = Object.fromEntries(names.map((name) => [name, fieldOf(name)])) as Record<
    Name,
    ReturnType<typeof fieldOf>
  >;

  return {
    /** Each goes to its control as `field`. */
    fields,
    values: () => Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Record<Name, string>,
    changed: names.some((name) => fields[name].changed),
    /** Checks every field, so that all messages show at once. */
    check: () => names.map((name) => fields[name].check()).every(Boolean),
    reset: () => setTyped({}),
  };
}
