import { validateAadhaar } from '@/utils/validators';

/** Shown while the Aadhaar number is typed; empty where it is fine. */
export const typedNumberMessage = (text: string) =>
  validateAadhaar(text) ? '' : 'Please enter valid aadhaar number';

/** Decides whether the number is sent. */
export const sentNumberMessage = (text: string) =>
  text === '' ? 'Please enter aadhaar number' : typedNumberMessage(text);
