export interface Schedule {
  date: string;
  time: string;
}

/** The purchase of one car, and how far its handover has come; the pickup's last steps are the car's status. */
export interface CarOrder {
  orderId: string;
  /** When it was bought; names the order together with its id. */
  date: number;
  carId: string;
  /** An "auction" order was settled between the two sides: it has no handover here. */
  type: 'sale' | 'auction';
  status: 'Pending' | 'Completed';
  seller_id: string;

  user_email: string;
  firstName: string;
  lastName: string;
  phone: string;
  address: string;
  city: string;
  state: string;

  /** The car, the services and the platform fee, but not the card's charges. */
  amount: number;
  carAmount: number;
  bankPaymentAmount: number;
  cardPaymentAmount: number;
  stripeCharges: number;
  /** The last four digits; nothing else of a card is ever kept. */
  cardDetails: { cardNumber: string };
  cardTransferStatus?: string;
  /** Ids of the bank accounts that pay and are paid. */
  buyerAccountId?: string;
  sellerAccountId?: string;

  odometer?: number;
  odometerDate?: number;
  sellerTermsSign?: string;
  merchantTransferDate?: number;
  sellerTransferDate?: number;
  /** Addresses of the signatures under the bill of sale. */
  sellerSignUrl: string;
  buyerSignUrl: string;
  isDateConfirmed: boolean;
  pickupData?: {
    buyerPickupSchedule: Schedule | null;
    sellerPickupSchedule: Schedule | null;
    otp?: number;
    /** The buyer's signature for having got the car. */
    signUrl?: string;
  };
}

/** A service that was bought together with a car. */
export interface ServiceOrder {
  orderId: string;
  date: number;
  status: string;
  amount: number;
  serviceId: string;
  /** When it takes place: 1 before, 2 and 4 during, 3 after the sale of the car. */
  serviceTime: number;
  /** The id of the car's seller. */
  owner: string;
  user_email: string;
  firstName: string;
  lastName: string;
  phone: string;
  /** The provider's e-mail. */
  serviceOwnerId: string;
  userSchedule?: Schedule;
  ownerSchedule?: Schedule;
  isDateConfirmed: boolean;
  processingAccount?: object;
  carImages?: string[];
  /** The handover code, for the customer only. */
  otp?: number;
  /** The customer's signature, and what the provider noted with it. */
  signUrl?: string;
  sellerNotes?: string;
  /** Proof that the buyer has got a transported car. */
  delivery?: { licenseUrl: string; signUrl: string; imageUrl: string };
  reportDocUrl?: string;
  /** The purchase it belongs to. */
  carOrderId: string;
}
