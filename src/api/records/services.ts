import type { Contact, Figure, LocationData, MediaItem, Schedule, SearchPoint } from './common';
import type { BankAccount, CarOrder } from './purchase';
import type { SavedMark } from './saved';

export interface ServicePrice {
  name?: string;
  description?: string;
  price: number;
}

export interface BusinessHours {
  day: string;
  /** Empty on a day when the business is closed. */
  value?: string;
}

export interface ServiceListing extends Omit<LocationData, 'country'> {
  id: string;
  name?: string;
  description?: string;
  email?: string;
  phoneNumber?: string;
  /** The owner's e-mail; that of the guest account while nobody has claimed the listing. */
  ownerId?: string;
  status?: string;
  visible?: boolean;
  views?: number;
  created_at?: number;
  serviceType?: string;
  serviceTypes?: string[];
  priceType?: 'Single' | 'Multi';
  price?: Figure;
  priceList?: ServicePrice[];
  /** Only whether it is there counts. */
  priceTime?: unknown;
  businessLogo?: string;
  businessHours?: BusinessHours[];
  location?: SearchPoint | null;
  locationData?: LocationData;
  additionalInfo?: string;
  image?: string;
  photos?: MediaItem[];
  videos?: MediaItem[];
  offer?: { id: string };
}

export interface ServiceSearchHit {
  _id: string;
  _source: Partial<ServiceListing> & { wishlist?: SavedMark[]; cart?: SavedMark[] };
}

export interface ServiceCategory {
  id: string;
  serviceName: string;
  image?: string;
}

/** One service that was bought with a car. */
export interface ServiceOrderItem {
  /** Names the order together with `date`. */
  orderId: string;
  date: Figure;
  status?: string;
  amount?: number;
  serviceId?: string;
  /** When the service takes place, 1 to 4, counted along the sale. */
  serviceTime?: number;
  /** `userId` of the car's seller. */
  owner?: string;
  /** The car's buyer. */
  user_email?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  /** The provider's e-mail. */
  serviceOwnerId?: string;
  userSchedule?: Schedule;
  ownerSchedule?: Schedule;
  isDateConfirmed?: boolean;
  processingAccount?: BankAccount;
  /** There once the pictures have been taken. */
  carImages?: unknown;
  /** Reaches the customer only. */
  otp?: Figure;
  reportDocUrl?: string;
}

export interface ServiceOrderRecord {
  orderItem: ServiceOrderItem;
  serviceItem?: ServiceListing;
  sellerData?: Contact & { email?: string };
  serviceOwnerData?: Contact & { email?: string };
  /** How far the sale of the car has come. */
  carOrder?: Pick<CarOrder, 'carId' | 'odometer' | 'status'>;
}
