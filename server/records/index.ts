import type { InsuranceRequest, LimitApplication, RegistrationLookup } from './application';
import type { AuctionEvent, Bidding, Car, Invoice } from './car';
import type { CertificationReport } from './certification';
import type { DealerVisits, Lead, LoanRequest, VehicleLead } from './lead';
import type { OfferThread } from './offer';
import type { CarOrder, ServiceOrder } from './order';
import type { BankAccount, Checkout, Payment, Plan, ReferralTier, SavedItem, TestDrive } from './purchase';
import type { ServiceCategory, ServiceLead, ServiceListing } from './service';
import type { KeptPassword, Notification, OneTimeCode, User } from './user';

export * from './application';
export * from './car';
export * from './certification';
export * from './lead';
export * from './offer';
export * from './order';
export * from './purchase';
export * from './service';
export * from './user';

/** Everything the server remembers. */
export interface Tables {
  users: User[];
  /** By user id. */
  passwords: Map<string, KeptPassword>;
  /** User ids by token. */
  sessions: Map<string, string>;
  codes: OneTimeCode[];
  notifications: Notification[];

  cars: Car[];
  /** Ids of cars that were on view before they were taken off: they have passed the review. */
  reviewed: Set<string>;
  biddings: Bidding[];
  invoices: Invoice[];
  /** Inspections by car id. */
  reports: Map<string, CertificationReport>;
  events: AuctionEvent[];
  testDrives: TestDrive[];
  /** Talks about cars. */
  offers: OfferThread[];
  /** Talks about services. */
  serviceOffers: OfferThread[];
  leads: Lead[];
  vehicleLeads: VehicleLead[];
  loans: LoanRequest[];
  limitApplications: LimitApplication[];
  insurances: InsuranceRequest[];
  lookups: RegistrationLookup[];
  dealerVisits: DealerVisits[];

  categories: ServiceCategory[];
  services: ServiceListing[];
  serviceLeads: ServiceLead[];

  saved: SavedItem[];
  checkouts: Checkout[];
  orders: CarOrder[];
  serviceOrders: ServiceOrder[];
  plans: Plan[];
  referralTiers: ReferralTier[];
  bankAccounts: BankAccount[];
  payments: Payment[];

  /** Uploads by key, with whoever stored them. */
  media: Map<string, { bytes: ArrayBuffer; type: string; owner: User }>;
  /** Who may store something under which key, by the ticket in the upload's address. */
  uploads: Map<string, { key: string; user: User }>;
}
