/*
 * Builds the user accounts of the seeds. A table holds what sets each account apart, and `users`
 * fills in the defaults and derives id, phone number and address from the row's position. The
 * order of rows is therefore part of the data: other seeds name users by ids such as 1001 and
 * 1008, and a row inserted in between would shift all that follow.
 */
import { mediaKey } from '../http/json';
import type { Role, User } from '../records';
import { DAY, iso } from '../time';
import { email } from './ids';

/** All accounts share it. */
export const PASSWORD = 'Vantrel@123';

/**
 * An empty name stands for an account whose profile is not filled in, an empty dealerName for one
 * that is no dealership. `special` may override any derived field.
 */
type Row = [account: string, role: Role, name: string, dealerName: string, special?: Partial<User>];

const verified: Partial<User> = { userVerified: true, aadhaarVerification: true };

// User ids and phone numbers follow the order: 1001 has 9000000001.
const rows = (now: number): Row[] => [
  [
    'buyer',
    'user',
    'Aarav Mehta',
    '',
    {
      ...verified,
      creditLimit: 800000,
      creditScore: 762,
      loanDocs: true,
      panCard: mediaKey('documents/users/9000000001/loan/pan.jpeg'),
      aadharCard: mediaKey('documents/users/9000000001/loan/aadhaar.jpeg'),
      promotionCode: 'AARAV24',
    },
  ],
  ['guest9000000002', 'user', '', ''],
  ['seller', 'user', 'Priya Nair', '', { ...verified, creditLimit: '0', creditScore: 540 }],
  [
    'dealer',
    'dealer',
    'Vikram Reddy',
    'Deccan Motors',
    { ...verified, plaidVerification: true, wallet_balance: 25000, ...plan('dealer_saver', now + 200 * DAY) },
  ],
  [
    'smalldealer',
    'dealer',
    'Imran Sheikh',
    'Suchitra Car Point',
    { ...verified, wallet_balance: 1500, ...plan('dealer_free') },
  ],
  ['agent', 'sales_field', 'Kavya Rao', '', { ...verified, dealerUser: email('dealer') }],
  ['certifier', 'certifier', 'Suresh Babu', '', verified],
  ['provider', 'service', 'Lakshmi Prasad', '', { ...verified, ...plan('service_free') }],
  ['ops', 'ops_rep', 'Neha Kulkarni', '', verified],
  ['lender', 'loan', 'Rohan Desai', '', verified],
  ['owner', 'user', 'Meera Iyer', ''],
  // The numbers that would follow belong to nobody yet: they are for signing up.
  [
    'workshop',
    'service',
    'Anil Kumar',
    '',
    { ...verified, number: '8000000001', ...plan('service_saver', now + 300 * DAY) },
  ],
];

/**
 * The part before the underscore becomes the subtype, so "dealer_saver" gives "dealer". Without
 * `endsAt` the end date is left out altogether instead of being set to undefined.
 */
function plan(type: string, endsAt?: number): Partial<User> {
  return {
    subscribed: true,
    subscriptionType: type,
    subscriptionSubType: type.split('_')[0],
    ...(endsAt !== undefined && { subscriptionEndDate: iso(endsAt) }),
  };
}

const streets = ['Cine Planet Road', 'Jayabheri Park', 'Suchitra Main Road', 'Loyola College Road'];

/**
 * `special` is spread last and wins over everything derived before it. That is how the workshop
 * gets 8000000001 in place of 9000000012, which stays free for signing up.
 */
export const users = (now: number): User[] =>
  rows(now).map(([account, role, name, dealerName, special], index) => {
    // Just the first two words of a name are used. An empty name gives two empty strings, and the
    // profile fields are then left out below.
    const [firstName = '', lastName = ''] = name.split(' ');
    const userId = String(1001 + index);
    // The dealer, at index 3, becomes user 1004 with login VTLD1004 and number 9000000004.
    // `updatedAt` runs from 20 days ago for the first row to 9 days ago for the twelfth.
    return {
      userId,
      email: email(account),
      loginId: (role === 'dealer' ? 'VTLD' : 'VTL') + userId,
      number: String(9000000001 + index),
      role,
      userVerified: false,
      aadhaarVerification: false,
      plaidVerification: false,
      subscribed: false,
      wallet_balance: 0,
      loanDocs: false,
      updatedAt: now - (20 - index) * DAY,
      ...(name && {
        firstName,
        lastName,
        address: `${12 + index}, ${streets[index % streets.length]}`,
        city: 'Hyderabad',
        state: 'TS',
        zipCode: '500067',
      }),
      ...(dealerName && { dealerName }),
      ...special,
    };
  });
