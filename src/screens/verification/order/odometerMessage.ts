import type { CarAttributes } from '@/api/records';
import { NUM_REGEX } from '@/utils/patterns';

/** Shown while the reading is typed; empty where it is fine. A bound that is missing or no number is none. */
export function odometerMessage(text: string, range?: CarAttributes['odometerRange']) {
  if (text === '') return 'Required Field';
  const reading = Number(text);
  if (!NUM_REGEX.test(text) || reading === 0) return 'Invalid Field';
  return reading < Number(range?.min) || reading > Number(range?.max) ? 'Odometer is out of range' : '';
}
