export type Role = 'user' | 'dealer' | 'sales_field' | 'certifier' | 'service' | 'ops_rep' | 'loan';

/** Goes to its owner whole, so nothing secret belongs here. */
export interface User {
  /** Digits only: the app also reads it as a number. */
  userId: string;
  /** Holds "guest" for an account made by phone. */
  email: string;
  emailTwo?: string;
  loginId: string;
  number: string;
  firstName?: string;
  lastName?: string;
  dealerName?: string;
  address?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  image?: string;
  role: Role;
  /** E-mail of the dealer whom this account works for. */
  dealerUser?: string;
  userVerified: boolean;
  aadhaarVerification: boolean;
  plaidVerification: boolean;
  identityError?: string;
  subscribed: boolean;
  subscriptionType?: string;
  subscriptionSubType?: string;
  subscriptionEndDate?: string;
  wallet_balance: number;
  /** The text "0" for a declined user; the number 0 would mean "not assessed". */
  creditLimit?: number | '0';
  creditScore?: number;
  loanDocs: boolean;
  panCard?: string;
  aadharCard?: string;
  loanUser?: string;
  promotionCode?: string;
  upiId?: string;
  updatedAt: number;
}

export interface KeptPassword {
  salt: string;
  hash: string;
}

export interface OneTimeCode {
  purpose: 'sign-in' | 'reset' | 'claim' | 'aadhaar';
  /** The phone number, e-mail or user that it was made for. */
  owner: string;
  /** A code sent again counts under its first and its newest id. */
  ids: string[];
  code: string;
}

export interface Notification {
  id: string;
  email: string;
  title: string;
  subTitle: string;
  date: number;
  read: boolean;
  /** Where a tap leads. */
  notificationData: { type: string } & Record<string, string | number>;
}
