import { isPast, type PickedTime } from '@/utils/pickedTime';
import { rule } from '@/utils/useField';

/** Both are empty where all is well. */
export const codeMessage = rule('Required Field', /^\d{6}$/, 'OTP must be 6 characters');
export const timeMessage = (picked: PickedTime) => (isPast(picked) ? 'Please Enter a Future Time' : '');
