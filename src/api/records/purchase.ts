import type { SellerProfile } from './account';
import type { CarListing, CarPrice } from './car';
import type { CarTitle, Contact, Figure, LocationData, Schedule } from './common';

export interface BillingDetails extends Pick<LocationData, 'address' | 'city' | 'state'> {
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
}

export interface SelectedService {
  id: string;
  price: number;
  name?: string;
  /** When the service takes place, 1 to 4, counted along the sale. */
  serviceTime?: number;
}

/** A checkout that was begun and not finished. */
export interface BuyResume {
  id: string;
  carId?: string;
  createdAt?: number;
  carAmount?: number;
  /** Set when a service is being bought, not a car. */
  serviceId?: string;
  /** The step saved last, 0 to 3. */
  position?: number;
  billingDetails?: BillingDetails;
  selectedServices?: SelectedService[];
  agreementDocs?: SignedAgreement;
  offerId?: string;
  /** False once the user has closed the reminder. */
  show?: boolean;
  /** Comes with a checkout asked for by its id. */
  car?: Pick<CarListing, 'vin' | 'attributes'>;
  /** Comes with the latest checkout. */
  carItem?: Omit<CarTitle, 'trim'> & {
    thumbnail?: string;
    vin?: string;
    series?: string;
    mileage?: number;
    price?: Pick<CarPrice, 'open_price'>;
  };
}

export interface Agreement {
  id: string;
  name: string;
  /** HTML. */
  content: string;
}

export interface SignedAgreement {
  id: string;
  docs: { agreementId: string; signUrl: string }[];
  carId?: string;
  date?: string | number;
}

/** Its `date` is written as the app formats days: proposals are compared as texts. */
export type PickupSchedule = Schedule;

/** Named by `orderId` and `date` together. */
export interface CarOrder extends Pick<LocationData, 'address' | 'city' | 'state'> {
  orderId: string;
  date: Figure;
  carId?: string;
  /** "auction" when the price is a winning bid. */
  type?: string;
  status?: string;
  /** The buyer. */
  user_email?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  image?: string;
  verified?: boolean;
  /** Car, services and platform fee. */
  amount?: number;
  carAmount?: number;
  bankPaymentAmount?: number;
  cardPaymentAmount?: number;
  stripeCharges?: number;
  /** The last four digits. */
  cardDetails?: { cardNumber?: string };
  cardTransferStatus?: string;
  /** "" until that side has signed the bill of sale. */
  sellerSignUrl: string;
  buyerSignUrl: string;
  isDateConfirmed?: boolean;
  odometer?: number | string;
  odometerDate?: number;
  sellerTermsSign?: string;
  /** Absent until somebody proposes a pickup. */
  pickupData?: {
    buyerPickupSchedule?: PickupSchedule | null;
    sellerPickupSchedule?: PickupSchedule | null;
    /** A code, with the zeros that it begins with. */
    otp?: Figure;
  };
  merchantTransferDate?: number;
  sellerTransferDate?: number;
}

export interface BankAccount {
  id: string;
  name?: string;
  subtype?: string;
  /** The last digits. */
  mask?: string;
}

/** All that the order's page shows. */
export interface CarOrderDetails {
  order: { Item: CarOrder };
  car?: { Item?: CarListing };
  seller?: SellerProfile & LocationData & { email?: string };
  buyerAccount?: BankAccount;
  sellerAccount?: BankAccount;
  services?: { serviceType?: string; serviceTime?: number }[];
}

/** How the money of an order is getting on: "pending", "success" or "completed". */
export interface OrderPaymentStatus {
  cardStatus?: string;
  bankStatus?: { merchant?: string; seller?: string };
}

export interface OrderSummary {
  orderId: string;
  date: Figure;
  amount?: number;
  status?: string;
  carId?: string;
  item?: CarTitle & { thumbnail?: string };
  name?: string;
  image?: string;
}

/** A purchase or sale in the history. */
export interface PaymentActivity {
  orderId: string;
  orderDate: Figure;
  type?: 'selling' | 'buying';
  itemName?: string;
  /** The other side's. */
  name?: string;
  amount?: number;
  thumbnail?: string;
}

/** An address that the user has kept. */
export interface SavedAddress extends LocationData, Contact {
  id?: string;
}
