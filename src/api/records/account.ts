import { flag, label, moment, number, orElse, record, text, type Found, type Reader } from '../fields';
import { contactFields, placeFields, point } from './common';

/** Some parameters that the system calls an id hold one: by its type, nobody takes it for a `userId`. */
export type Email = `${string}@${string}`;
/** Known by its place alone. */
const email = text as Reader<Email>;

export type Role = 'user' | 'dealer' | 'sales_field' | 'certifier' | 'service' | 'ops_rep' | 'loan';
/** Roles that this version doesn't know are as good as a user's, and so is none. */
const role = ((value) => text(value) || undefined) as Reader<Role>;

const { country: _ofListings, ...address } = placeFields;
const person = { ...contactFields, dealerName: text, image: text, role };

/** What everybody may see of a seller. */
export const profileFields = { ...person, verified: flag };
export const profile = record(profileFields);
export interface SellerProfile extends Found<typeof profile> {}

const credit = {
  /** The number 0 means "not assessed", the text "0" means "declined". */
  creditLimit: label,
  creditScore: label,
};

export const planFields = {
  subscribed: flag,
  subscriptionType: text,
  subscriptionSubType: text,
  subscriptionEndDate: moment,
};

/** The signed-in user: what the menu and the forms show. */
export const userAccount = record(
  {
    ...person,
    ...address,
    role: orElse(role, 'user'),
    userId: text,
    /** Made up by the server, with "guest" in it, for an account that signed up by phone. */
    email,
    emailTwo: text,
    loginId: text,
    dealerUser: text,
    userVerified: flag,
    aadhaarVerification: flag,
    plaidVerification: flag,
    identityError: text,
    ...planFields,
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
export interface UserAccount extends Found<typeof userAccount> {}

/** Of the user's record: how a lender has decided about a limit. Without one, nobody has looked yet. */
export const creditDecision = record(credit);

/** An account as the staff's search finds it. */
export const accountHit = record(
  {
    _id: text,
    _source: record({
      ...person,
      ...address,
      id: text,
      userId: text,
      email,
      /** The business name, else the full name. */
      name: text,
      location: point,
      visited: flag,
      updatedAt: moment,
    }),
  },
  '_source',
);
export interface UserSearchHit extends Found<typeof accountHit> {}

/** The dealer whom a sales agent works for at the moment. */
export type ChosenDealer = Pick<UserSearchHit['_source'], 'userId' | 'email'>;

/** Dealers and private sellers each get their own counts. */
export const dashboardCounts = record({
  carCount: number,
  notVisible: number,
  soldCount: number,
  totalLeads: number,
  voiceLeads: number,
  callLeads: number,
  whatsappLeads: number,
  certifiedCount: number,
  testDriveCount: number,
  bidsCount: number,
  offersCount: number,
  followCount: number,
  auctionCount: number,
  financeCount: number,

  inventoryCount: number,
  offerCount: number,
  loansCount: number,
});
export interface DashboardCounts extends Found<typeof dashboardCounts> {}
