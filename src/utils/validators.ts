import {
  AADHAAR_REGEX,
  CREDIT_CARD_EXPIRY_REGEX,
  CREDIT_CARD_REGEX,
  DECENTRO_MOBILE_REGEX,
  PAN_REGEX,
  SSN_REGEX_FOUR_DIGITS,
} from './patterns';

export const validateAadhaar = (text: string) => AADHAAR_REGEX.test(text);
export const validateCreditCard = (text: string) => CREDIT_CARD_REGEX.test(text);
export const validateCreditCardExpiry = (text: string) => CREDIT_CARD_EXPIRY_REGEX.test(text);
export const validatePan = (text: string) => PAN_REGEX.test(text);
export const validateSSN = (text: string) => SSN_REGEX_FOUR_DIGITS.test(text);
export const isValidMobileNumber = (text: string) => DECENTRO_MOBILE_REGEX.test(text);
