import { INVALID_PASSWORD } from '@/utils/patterns';

import {
  emailSignIn,
  forgottenPassword,
  passwordChange,
  passwordReset,
  phoneSignIn,
  profile,
  signUp,
} from './formRules';

const weak =
  'Password must contain at least 8 characters, at least one number and both lower and uppercase letters and special characters';

interface Rules {
  typed?: (text: string) => string;
  sent?: (text: string) => string;
}

const phoneCases = [
  ['+91 90000-00012', '', 'Invalid Phone Number'],
  ['', 'Phone number is required', 'Phone Number Is Required'],
  ['900000001', 'Phone number is invalid', 'Invalid Phone Number'],
  ['5000000012', 'Phone number is invalid', 'Invalid Phone Number'],
  ['9000000012', '', ''],
] as const;

/** What a text brings up: while typing, then when the form is sent. */
const forms: [name: string, rules: Rules, cases: readonly (readonly [string, string, string])[]][] = [
  ['phone sign-in, number', phoneSignIn.phone, phoneCases],
  [
    'phone sign-in, code',
    phoneSignIn.code,
    [
      ['', 'OTP is required', 'OTP Is Required'],
      ['123', 'OTP should be more than 4 digits', 'OTP should be more than 4 digits'],
      ['1234', '', ''],
    ],
  ],
  ['phone sign-in, dealer', phoneSignIn.dealerName, [['', 'Dealer Name is required', 'Required Field']]],
  [
    'e-mail sign-in, address or ID',
    emailSignIn.emailOrId,
    [
      ['', 'Email/ID is required', 'Email/ID Is Required'],
      ['vtl1001', 'Email/ID is invalid', 'Invalid/ID Email'],
      ['a@example.c', 'Email/ID is invalid', 'Invalid/ID Email'],
      ['VTL', '', ''],
      ['a+b@example.com', '', ''],
    ],
  ],
  [
    'e-mail sign-in, password',
    emailSignIn.password,
    [
      ['', 'Password is required', 'Password Is Required'],
      ['sesame', weak, ''],
    ],
  ],
  [
    'sign-up, dealer',
    signUp.businessName('Dealer'),
    [['', 'Dealer Name is required', 'Dealer Name is required']],
  ],
  [
    'sign-up, service',
    signUp.businessName('Service'),
    [['', 'Service Name is required', 'Service Name is required']],
  ],
  [
    'sign-up, e-mail',
    signUp.email,
    [
      ['', 'Email is required', 'Email Is Required'],
      ['a@example', 'Email is invalid', 'Invalid Email'],
      ['a@example.com', '', ''],
    ],
  ],
  [
    'sign-up, number',
    signUp.phone,
    [
      ['', '', 'Phone Number is required'],
      ['90000000123', 'Phone must be 10 characters', 'Invalid Phone Number'],
      ['9000000012', '', ''],
    ],
  ],
  [
    'sign-up, password',
    signUp.password,
    [
      ['', 'Password is required', 'Password Is Required'],
      ['password', weak, weak],
      ['Vantrel@123', '', ''],
    ],
  ],
  [
    'sign-up, confirmation',
    signUp.confirmation('Vantrel@123'),
    [
      ['', 'Passwords do not match', 'Confirm Password Is Required'],
      ['Vantrel', 'Passwords do not match', weak],
      ['Vantrel@124', 'Passwords do not match', 'Passwords do not match'],
      ['Vantrel@123', '', ''],
    ],
  ],
  [
    'forgotten password, e-mail',
    forgottenPassword.email,
    [
      ['', 'Email is required', 'Email is Required'],
      ['a+b@example.com', 'Invalid email', ''],
    ],
  ],
  [
    'password reset, code',
    passwordReset.code,
    [
      ['', 'Code is required', 'Code is required'],
      ['1234', 'Invalid Code', ''],
      ['123 456', '', 'Code is invalid'],
      ['123456', '', ''],
    ],
  ],
  [
    'password reset, password',
    passwordReset.password,
    [
      ['', 'Password is required', 'Password is required'],
      ['vantrel@123', weak, weak],
    ],
  ],
  [
    'password change, current one',
    passwordChange.current,
    [
      ['', 'Old Password is required', 'Old Password Is Required'],
      ['sesame1', 'Old Password must be 8 characters or more', 'Old Password must be 8 characters or more'],
      ['sesame12', '', ''],
    ],
  ],
  [
    'password change, new one',
    passwordChange.password,
    [
      ['', 'New Password is required', 'New Password Is Required'],
      ['Password1', `New ${weak}`, `New ${weak}`],
      ['Vantrel@124', '', ''],
    ],
  ],
  [
    'password change, confirmation',
    passwordChange.confirmation('Vantrel@124'),
    [
      ['', 'Confirm Password is required', 'Confirm Password Is Required'],
      ['Vantrel', `Confirm ${weak}`, 'Password Doesnt Match'],
      ['Vantrel@124', '', ''],
    ],
  ],
  ['profile, first name', profile.firstName, [['', 'First Name is required', 'First Name Is Required']]],
  ['profile, last name', profile.lastName, [['', 'Last Name is required', 'Last Name Is Required']]],
  [
    'profile, phone',
    profile.phone,
    [
      ['', '', 'Phone is required'],
      ['900000001', '', 'Phone must be 10 characters'],
      ['+91 9000000001', '', ''],
    ],
  ],
  [
    'profile, zip code',
    profile.zipCode,
    [
      ['', '', 'Zip code is required'],
      ['012345', 'Invalid ZipCode', 'Invalid ZipCode'],
      ['500067', '', ''],
    ],
  ],
];

test.each(forms)('%s', (_, { typed = () => '', sent = typed }, cases) => {
  const told = cases.map(([text]) => [text, typed(text), sent(text)]);
  expect(told).toEqual(cases.map(([text, whileTyping, whenSent]) => [text, whileTyping, whenSent]));
});

test.each([
  ['9000000012', true],
  ['90000000123', false],
  ['919000000', true],
  ['91900000001', true],
  ['+91 90000-00012', true],
  ['90000x', true],
  ['x', false],
])('a phone field that gets %s takes it: %s', (text, taken) => {
  expect(phoneSignIn.phone.accepts(text)).toBe(taken);
});

test('none of the passwords that are guessed first is taken', () => {
  expect(INVALID_PASSWORD.filter((password) => signUp.password.sent(password) === '')).toEqual([]);
});
