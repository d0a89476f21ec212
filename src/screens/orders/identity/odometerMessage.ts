import type { CarAttributes } from '@/api/records';
import { NUM_REGEX } from '@/utils/patterns';

const messages = {
  typed: { empty: 'Required Field', invalid: 'Invalid Field' },
  sent: { empty: 'Odometer is required', invalid: 'Invalid odometer' },
};

/** What is wrong with a reading; empty where it is fine. A bound that is missing or no number is none. */
export function odometerMessage(
  text: string,
  range?: CarAttributes['odometerRange'],
  occasion: keyof typeof messages = 'typed',
) {
  const { empty, invalid } = messages[occasion];
  if (text === '') return empty;
  const reading = Number(text);
  if (!NUM_REGEX.test(text) || reading === 0) return invalid;
  return reading < Number(range?.min) || reading > Number(range?.max) ? 'Odometer is out of range' : '';
}
