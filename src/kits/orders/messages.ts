import { isPast, type PickedTime } from '@/utils/pickedTime';
import { rule } from '@/utils/useField';

export const FUTURE_TIME = 'Please Enter a Future Time';

/** Both are empty where all is well. */
export const codeMessage = rule('Required Field', /^\d{6}$/, 'OTP must be 6 characters');
export const timeMessage = (picked: PickedTime) => (isPast(picked) ? FUTURE_TIME : '');
