import type { Contact, LocationData, SearchPoint } from './common';

/** Some parameters that the system calls an id hold one: by its type, nobody takes it for a `userId`. */
export type Email = `${string}@${string}`;

export type Role = 'user' | 'dealer' | 'sales_field' | 'certifier' | 'service' | 'ops_rep' | 'loan';

type PostalAddress = Omit<LocationData, 'country'>;

interface Profile extends Contact {
  dealerName?: string;
  image?: string;
}

export interface UserAccount extends Profile, PostalAddress {
  userId: string;
  /** Made up by the server, with "guest" in it, for an account that signed up by phone. */
  email: Email;
  emailTwo?: string;
  loginId?: string;
  /** An abbreviation of `indianStates`. */
  state?: string;
  role: Role;
  dealerUser?: string;
  userVerified?: boolean;
  aadhaarVerification?: boolean;
  plaidVerification?: boolean;
  identityError?: string;
  subscribed?: boolean;
  subscriptionType?: string;
  subscriptionSubType?: string;
  subscriptionEndDate?: number;
  wallet_balance?: number;
  /** The number 0 means "not assessed", the text "0" means "declined". */
  creditLimit?: number | string;
  creditScore?: number | string;
  loanDocs?: boolean;
  panCard?: string;
  aadharCard?: string;
  loanUser?: string;
  promotionCode?: string;
  upiId?: string;
}

/** What everybody may see of a seller. */
export interface SellerProfile extends Profile {
  role?: Role;
  verified?: boolean;
}

/** An account as the staff's search finds it. */
export interface UserSearchHit {
  _id?: string;
  _source: Profile &
    PostalAddress & {
      id?: string;
      userId?: string;
      email?: Email;
      /** The business name, else the full name. */
      name?: string;
      role?: Role;
      location?: SearchPoint;
      visited?: boolean;
      updatedAt?: number;
    };
}

/** The dealer whom a sales agent works for at the moment. */
export type ChosenDealer = Pick<UserSearchHit['_source'], 'userId' | 'email'>;

export interface DealerVisits {
  visited?: boolean;
  notes?: { date: number; note?: string; images?: { url: string }[] }[];
}

type DealerCount =
  | 'carCount'
  | 'notVisible'
  | 'soldCount'
  | 'withoutLeads'
  | 'totalLeads'
  | 'numberOfViews'
  | 'voiceLeads'
  | 'callLeads'
  | 'whatsappLeads'
  | 'certifiedCount'
  | 'testDriveCount'
  | 'bidsCount'
  | 'offersCount'
  | 'followCount'
  | 'auctionCount'
  | 'financeCount';

type PrivateCount =
  | 'inventoryCount'
  | 'totalLeads'
  | 'offerCount'
  | 'testDriveCount'
  | 'bidsCount'
  | 'certifiedCount'
  | 'loansCount';

/** Dealers and private sellers each get their own counts. */
export interface DashboardCounts extends Partial<Record<DealerCount | PrivateCount, number>> {
  /** Cars by the days they have been for sale, in the order of the entries. */
  chartData?: Record<string, number | string>;
}
