/*
 * Describes field by field how account data from the server becomes the app's typed records. Each
 * reader is put together once, when the module loads, from the small readers in `./fields`, and
 * its type argument ties the fields to the record type.
 */
import { asIs, flag, label, listOf, moment, number, oneOf, record, text, type Reader } from './fields';
import { profileFields } from './readers';
import type { BankAccount, Email, ReferralTier, SubscriptionPlan, UserAccount } from './records';

/** Known by its place alone. */
const email = text as Reader<Email>;

/**
 * Spread into `userAccount` and used alone by `creditDecision`, so both read the two values the
 * same way, and a change here reaches both.
 */
const credit = { creditLimit: label, creditScore: label };

/** The signed-in user: what the menu and the forms show. */
export const userAccount = record<UserAccount>(
  {
    userId: text,
    email,
    emailTwo: text,
    loginId: text,
    firstName: text,
    lastName: text,
    dealerName: text,
    number: text,
    image: text,
    address: text,
    city: text,
    state: text,
    zipCode: text,
    role: profileFields.role,
    dealerUser: text,
    userVerified: flag,
    aadhaarVerification: flag,
    plaidVerification: flag,
    identityError: text,
    subscribed: flag,
    subscriptionType: text,
    subscriptionSubType: text,
    subscriptionEndDate: moment,
    wallet_balance: number,
    ...credit,
    loanDocs: flag,
    panCard: text,
    aadharCard: text,
    loanUser: text,
    promotionCode: text,
    upiId: text,
  },
  'userId',
  'email',
);

/** Of the user's record: how a lender has decided about a limit. Without one, nobody has looked yet. */
export const creditDecision = record<Pick<UserAccount, 'creditLimit' | 'creditScore'>>(credit);

export const bankAccounts = listOf(
  record<BankAccount>({ id: text, name: text, subtype: text, mask: text }, 'id'),
);

export const referralTiers = listOf(record<ReferralTier>({ type: text, amount: number }, 'type', 'amount'));

/**
 * `subType` is tied to three fixed values, so a new kind of plan has to be added here too. `items`
 * is taken as it came, so code that uses it can't count on its shape having been checked.
 */
export const plan = record<SubscriptionPlan>(
  {
    type: text,
    subType: oneOf('car', 'dealer', 'service'),
    name: text,
    amount: number,
    months: number,
    visible: flag,
    description: text,
    color: text,
    items: asIs,
  },
  'type',
);
