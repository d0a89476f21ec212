import {
  EMAIL_AND_ID_REGEX,
  EMAIL_REGEX,
  INVALID_PASSWORD,
  NUM_REGEX,
  PASSWORD_REGEX,
  PHONE_NUM_REGEX,
  PHONE_NUMBER_REGEX,
  ZIP_CODE_REGEX,
} from '@/utils/patterns';
import { digitsOnly, rule } from '@/utils/useField';
import type { Rule } from '@/utils/useForm';

const weak = (name: string) =>
  `${name} must contain at least 8 characters, at least one number and both lower and uppercase letters and special characters`;

const newPassword =
  (empty: string, name = 'Password') =>
  (text: string) =>
    rule(empty, PASSWORD_REGEX, weak(name))(text) ||
    (INVALID_PASSWORD.includes(text) ? `${name} must be unique` : '');

const repeats = (password: string) => (text: string) => (text === password ? '' : 'Passwords do not match');

/** The ten digits of an Indian number, also of one pasted with blanks and the country's code. */
const localNumber = (text: string) => text.replace(/\D/g, '').replace(/^(91|0)(?=\d{10}$)/, '');

const phoneNumber = (typed: Rule, sent: Rule) => ({
  // No eleventh digit, unless it leads on to a number with the country's code.
  accepts: (text: string) => text === '' || /^(91|0)?\d{1,10}$/.test(text.replace(/\D/g, '')),
  keeps: localNumber,
  typed: (text: string) => typed(localNumber(text)),
  sent,
});

/** What each form says of its fields: `typed` on every change, `sent` when the user sends the form. */
export const phoneSignIn = {
  phone: phoneNumber(
    rule('Phone number is required', PHONE_NUMBER_REGEX, 'Phone number is invalid'),
    rule('Phone Number Is Required', PHONE_NUMBER_REGEX, 'Invalid Phone Number'),
  ),
  code: {
    accepts: digitsOnly,
    typed: rule('OTP is required', /^.{4}/, 'OTP should be more than 4 digits'),
    sent: rule('OTP Is Required', /^.{4}/, 'OTP should be more than 4 digits'),
  },
  dealerName: {
    typed: rule('Dealer Name is required'),
    sent: rule('Required Field'),
  },
};

export const emailSignIn = {
  emailOrId: {
    typed: rule('Email/ID is required', EMAIL_AND_ID_REGEX, 'Email/ID is invalid'),
    sent: rule('Email/ID Is Required', EMAIL_AND_ID_REGEX, 'Invalid/ID Email'),
  },
  /** Older accounts may have a password that a new one couldn't have, so the pattern only advises. */
  password: {
    typed: rule('Password is required', PASSWORD_REGEX, weak('Password')),
    sent: rule('Password Is Required'),
  },
};

export const signUp = {
  businessName: (kind: 'Dealer' | 'Service') => ({ typed: rule(`${kind} Name is required`) }),
  email: {
    typed: rule('Email is required', EMAIL_REGEX, 'Email is invalid'),
    sent: rule('Email Is Required', EMAIL_REGEX, 'Invalid Email'),
  },
  phone: phoneNumber(
    rule('', PHONE_NUMBER_REGEX, 'Phone must be 10 characters'),
    rule('Phone Number is required', PHONE_NUMBER_REGEX, 'Invalid Phone Number'),
  ),
  password: {
    typed: rule('Password is required', PASSWORD_REGEX, weak('Password')),
    sent: newPassword('Password Is Required'),
  },
  confirmation: (password: string) => ({
    typed: repeats(password),
    sent: (text: string) => newPassword('Confirm Password Is Required')(text) || repeats(password)(text),
  }),
};

/** The server knows better than the pattern which addresses have an account. */
export const forgottenPassword = {
  email: {
    typed: rule('Email is required', EMAIL_REGEX, 'Invalid email'),
    sent: rule('Email is Required'),
  },
};

export const passwordReset = {
  code: {
    typed: rule('Code is required', /^.{6}/, 'Invalid Code'),
    sent: rule('Code is required', NUM_REGEX, 'Code is invalid'),
  },
  password: {
    typed: rule('Password is required', PASSWORD_REGEX, weak('Password')),
    sent: newPassword('Password is required'),
  },
  confirmation: (password: string) => ({ typed: repeats(password) }),
};

const TOO_SHORT = 'Old Password must be 8 characters or more';

/** While typing, the form itself tells whether the new password and its confirmation agree. */
export const passwordChange = {
  current: {
    typed: rule('Old Password is required', /^.{8}/, TOO_SHORT),
    sent: rule('Old Password Is Required', /^.{8}/, TOO_SHORT),
  },
  password: {
    typed: newPassword('New Password is required', 'New Password'),
    sent: newPassword('New Password Is Required', 'New Password'),
  },
  confirmation: (password: string) => ({
    typed: newPassword('Confirm Password is required', 'Confirm Password'),
    sent: (text: string) =>
      text !== '' && password !== '' && text !== password
        ? 'Password Doesnt Match'
        : newPassword('Confirm Password Is Required', 'Confirm Password')(text),
  }),
};

export const profile = {
  firstName: { typed: rule('First Name is required'), sent: rule('First Name Is Required') },
  lastName: { typed: rule('Last Name is required'), sent: rule('Last Name Is Required') },
  dealerName: { typed: rule('Dealer Name is required') },
  phone: { sent: rule('Phone is required', PHONE_NUM_REGEX, 'Phone must be 10 characters') },
  address: { sent: rule('Address is required') },
  city: { sent: rule('City is required') },
  state: { sent: rule('State is required') },
  zipCode: {
    accepts: digitsOnly,
    typed: rule('', ZIP_CODE_REGEX, 'Invalid ZipCode'),
    sent: rule('Zip code is required', ZIP_CODE_REGEX, 'Invalid ZipCode'),
  },
};
