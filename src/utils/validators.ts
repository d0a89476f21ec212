import { indianStates } from './indianStates';
import {
  AADHAAR_REGEX,
  CREDIT_CARD_EXPIRY_REGEX,
  CREDIT_CARD_REGEX,
  DECENTRO_MOBILE_REGEX,
  PAN_REGEX,
  REGISTRATION_NUMBER_REGEX,
  SSN_REGEX_FOUR_DIGITS,
} from './patterns';

export const validateAadhaar = (text: string) => AADHAAR_REGEX.test(text);
export const validateCreditCard = (text: string) => CREDIT_CARD_REGEX.test(text);
export const validateCreditCardExpiry = (text: string) => CREDIT_CARD_EXPIRY_REGEX.test(text);
export const validatePan = (text: string) => PAN_REGEX.test(text);
export const validateSSN = (text: string) => SSN_REGEX_FOUR_DIGITS.test(text);
export const isValidMobileNumber = (text: string) => DECENTRO_MOBILE_REGEX.test(text);

/** What is wrong with a vehicle number; "" for a good one. While it is typed, its state counts too. */
export function vehicleNumberError(text: string, { checkState = false } = {}) {
  if (!REGISTRATION_NUMBER_REGEX.test(text)) return 'Invalid Vehicle number';
  const known = indianStates.some(({ abbreviation }) => text.startsWith(abbreviation));
  return checkState && !known ? 'Invalid Vehicle Number' : '';
}
