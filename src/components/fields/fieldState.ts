/**
 * What screen readers say of a text field. Browsers know the state "invalid"; phones don't, so there the hint
 * tells it.
 */
export const fieldState = (label: string | undefined, error: unknown) => ({
  'aria-label': label,
  accessibilityHint: error ? (typeof error === 'string' ? error : 'Invalid') : undefined,
  'aria-invalid': Boolean(error),
});
