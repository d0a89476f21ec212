/** A car or service that somebody keeps in mind or means to buy. */
export interface SavedItem {
  list: 'wishlist' | 'cart';
  id: string;
  date: number;
  itemId: string;
  itemType: 'car' | 'service';
  email: string;
}

export interface Plan {
  type: string;
  subType: 'car' | 'dealer' | 'service';
  name: string;
  amount: number;
  months?: number;
  visible: boolean;
  description: string;
  color: string;
  items: Record<PlanItem, boolean>;
}

export type PlanItem =
  | 'bids'
  | 'certifications'
  | 'auctionEvents'
  | 'offers'
  | 'testDrive'
  | 'normalLeads'
  | 'callLeads'
  | 'scannedLeads'
  | 'whatsappLeads';

export interface ReferralTier {
  type: string;
  amount: number;
}

/** The saved progress of buying one car. Prices aren't kept: they are today's whenever somebody looks. */
export interface Checkout {
  id: string;
  email: string;
  carId: string;
  createdAt: number;
  /** The step saved last, 0 to 3. */
  position: number;
  billingDetails?: Partial<Record<string, string>>;
  selectedServices: { id: string; serviceTime: number }[];
  /** The signed terms, as the agreement call gave them. */
  agreementDocs?: unknown;
  /** False once its owner has closed the reminder. */
  show: boolean;
  finished: boolean;
}

export interface BankAccount {
  id: string;
  userId: string;
  name: string;
  subtype: string;
  /** The last four digits. */
  mask: string;
}

/** The fields of the request, as text. */
export type PaymentDetails = Partial<Record<string, string>>;

/** A payment that was asked for; its details say what it buys. */
export interface Payment {
  id: string;
  userId: string;
  /** The `type` of the frames that tell the outcome. */
  frame: string;
  details: PaymentDetails;
  amount: number;
  title: string;
  status: 'open' | 'pending' | 'success' | 'failed';
}

export interface TestDrive {
  id: string;
  carId: string;
  buyerId: string;
  sellerId: string;
  scheduled: number;
  amount: number;
  /** "" for a drive at the car's place. */
  area: string;
  houseNo?: string;
  location?: { latitude: number; longitude: number };
  /** A drive at the buyer's home counts once it's paid. */
  booked: boolean;
}
