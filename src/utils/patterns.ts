/** None has the global flag: with it a pattern remembers where its last test ended. */

/** Each text has one way through this pattern, or a long one without "@" would take forever to refuse. */
export const EMAIL_REGEX = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;
export const EMAIL_AND_ID_REGEX = /^(?:[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}|VTL.*)$/;
export const PASSWORD_REGEX = /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[!@#$%^&*])(?=.{8,})/;

export const NUM_REGEX = /^[0-9]+$/;
export const DEC_NUM_REGEX = /^[0-9]\d{0,9}(\.\d{1,2})?%?$/;
export const NORMAL_TEXT_REGEX = /^[a-zA-Z]+$/;
export const YEAR_REGEX = /(?:18|19|20|21)[0-9]{2}/;

/** With or without a country code. */
export const PHONE_NUM_REGEX = /^(\+\d{1,3}[- ]?)?\d{10}$/;
export const PHONE_NUMBER_REGEX = /^[6-9]\d{9}$/;
export const DECENTRO_MOBILE_REGEX = PHONE_NUMBER_REGEX;

export const AADHAAR_REGEX = /^\d{12}$/;
export const PAN_REGEX = /[A-Z]{5}[0-9]{4}[A-Z]/;
export const UPI_REGEX = /^[0-9A-Za-z.-]{2,256}@[A-Za-z]{2,64}$/;
export const CREDIT_CARD_REGEX = /\b(?:\d{4}[ -]?){3}(?=\d{4}\b)/;
/** MM/YY, from 2023 on. */
export const CREDIT_CARD_EXPIRY_REGEX = /^(?:0[1-9]|1[0-2])\/(?:2[3-9]|[3-9]\d)$/;

export const SSN_REGEX = /^\d{3}-?\d{2}-?\d{4}$/;
export const SSN_REGEX_FOUR_DIGITS = /^\d{4}$/;
/** India's six digits. */
export const ZIP_CODE_REGEX = /^[1-9]\d{5}$/;
export const US_ZIPCODE_REGEX = /^\d{5}(?:-\d{4})?$/;
export const BANK_ROUTING_NUMBER_REGEX = /^:*\s*(\d{9})(?:\D|$)$/;
export const BANK_ACCOUNT_NUMBER_REGEX = /^[0-9]{7,14}$/;

/** A vehicle's number plate, without blanks: "MH12AB1234". */
export const REGISTRATION_NUMBER_REGEX = /^[A-Z]{2}\d{1,2}[A-Z]{1,3}\d{4}$/;

/** The narrower form that the reports of staff take. */
export const LEAD_VEHICLE_REGEX = /^[A-Z]{2}\d{2}[A-Z]{1,2}\d{4}$/;

export const VIN_REGEX = /\b[(A-H|J-NPR-Z0-9)]{17,18}\b/;
export const VIN_REGEX_TWO = VIN_REGEX;

/** The path takes over after two letters of the last label: again one way through for each text. */
export const URL_REGEX =
  /^(?:(?:https?|ftp|smtp):\/\/)?(?:www.)?[a-z0-9]+(?:\.[a-z]{2,}){0,2}\.[a-z]{2}(?:\/?[a-zA-Z0-9#])*\/?(?:\?[a-zA-Z0-9_-]+=[a-zA-Z0-9%-]+&?)?$/;

/** Passwords that are guessed first. The pattern refuses them as well; the list holds should it ever ask for less. */
export const INVALID_PASSWORD = [
  '123456',
  '12345678',
  '123456789',
  '1234567890',
  '12345',
  '1234',
  '111111',
  '000000',
  '654321',
  'password',
  'Password1',
  'passw0rd',
  'qwerty',
  'qwerty123',
  'abc123',
  'iloveyou',
  'admin',
  'welcome',
  'letmein',
  'monkey',
  'dragon',
  'india123',
];
