/**
 * The records that the server sends, as far as the app reads them.
 * Everything that it may leave out is optional; times ending in "At" or named `date` are milliseconds since 1970.
 */
/** A number, which some records write as a text. */
export type Figure = number | string;

export type Role = 'user' | 'dealer' | 'sales_field' | 'certifier' | 'service' | 'ops_rep' | 'loan';

export interface UserAccount {
  userId: string;
  /** Made up by the server, with "guest" in it, for an account that signed up by phone. */
  email: string;
  emailTwo?: string;
  loginId?: string;
  number?: string;
  firstName?: string;
  lastName?: string;
  dealerName?: string;
  address?: string;
  city?: string;
  /** An abbreviation of `indianStates`. */
  state?: string;
  zipCode?: string;
  image?: string;
  role: Role;
  dealerUser?: string;
  userVerified?: boolean;
  aadhaarVerification?: boolean;
  plaidVerification?: boolean;
  identityError?: string;
  subscribed?: boolean;
  subscriptionType?: string;
  subscriptionSubType?: string;
  subscriptionEndDate?: string;
  wallet_balance?: number;
  /** The number 0 means "not assessed", the text "0" means "declined". */
  creditLimit?: number | string;
  creditScore?: number;
  loanDocs?: boolean;
  panCard?: string;
  aadharCard?: string;
  loanUser?: string;
  promotionCode?: string;
  upiId?: string;
}

export interface SellerProfile {
  role?: Role;
  verified?: boolean;
  number?: string;
  dealerName?: string;
  firstName?: string;
  lastName?: string;
  image?: string;
}

export type VehicleType = 'car' | 'bike' | 'scooter';

export interface LocationData {
  address?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  country?: string;
}

export interface CarAttributes {
  year?: string | number;
  make?: string;
  model?: string;
  trim?: string;
  type?: string;
  engine?: string;
  fuel_type?: string;
  transmission?: string;
  owners?: string | number;
  ownership_type?: string;
  condition?: string;
  odometer?: number;
  odometerRange?: { min?: Figure; max?: Figure };
  exterior_color?: string;
  interior_color?: string;
  insurance?: string;
  insurance_expiry_date?: string;
  fitness?: string;
  sold?: boolean;
}

export interface CarPrice {
  buy_now_price?: Figure;
  reserve_price?: Figure;
  open_price?: Figure;
}

/** A saved item's mark on a search hit or on the open car. */
export interface SavedMark {
  itemId?: string;
  id: string;
  date: number;
  email?: string;
}

export interface CarListing {
  carId: string;
  vin?: string;
  vehicle_type?: VehicleType;
  fuel_type?: string;
  attributes?: CarAttributes;
  price?: CarPrice;
  locationData?: LocationData;
  location?: { latitude: number; longitude: number };
  seller?: { type?: 'user' | 'dealer'; verified?: boolean };
  seller_id?: string;
  photos?: { url: string; validated?: boolean }[];
  videos?: { url: string; validated?: boolean }[];
  thumbnail?: string;
  equipments?: {
    group: string;
    name: string;
    availability?: string;
    type?: string;
    value?: string;
    selected?: boolean;
  }[];
  conditions?: {
    id: string;
    selectedOption?: number | number[];
    notes?: string;
    hasSubQuestion?: boolean;
    choice?: boolean;
    category?: string;
  }[];
  badges?: string[];
  additionalInfo?: string;
  bidsEnabled?: boolean;
  bidsStartingPrice?: Figure;
  bidsStartingTimeStamp?: string;
  bidsTimeStamp?: string;
  highestBid?: { amount: Figure };
  auctionEvent?: string;
  certifier?: string;
  reportId?: string;
  reportType?: string;
  views?: number;
  createdAt?: number;
  status?: string;
  visible?: boolean;
  /** The signed-in user's own entries for this car. */
  wishlist?: SavedMark | null;
  cart?: SavedMark;
  offer?: { id: string; status?: number; amount?: number; timestamp?: string };
  loan?: { id?: string; eligible?: boolean };
  sellerDetails?: SellerProfile;
}

export interface CarSearchHit {
  _id: string;
  _source: {
    car_id?: string;
    carId?: string;
    year?: string | number;
    make?: string;
    model?: string;
    trim?: string;
    image?: string;
    price?: Figure;
    vin?: string;
    badges?: string[];
    body_style?: string;
    fuel_type?: string;
    transmission?: string;
    engine?: string;
    doors?: number;
    odometer?: number;
    odometerRange?: { min?: Figure; max?: Figure };
    locationData?: LocationData;
    location?: { lat: number; lon: number };
    vehicle_type?: VehicleType;
    bidsEnabled?: boolean;
    bidsStartingPrice?: Figure;
    bidsStartingTimeStamp?: string;
    bidsTimeStamp?: string;
    highestBid?: { amount: Figure };
    seller?: { type?: 'user' | 'dealer'; verified?: boolean };
    seller_id?: string;
    runNumber?: number;
    sold?: boolean;
    visible?: boolean;
    status?: string;
    certifier?: string;
    created_at?: number;
    wishlist?: SavedMark[];
    cart?: SavedMark[];
  };
}

export interface SearchReply<Hit> {
  body: { hits: { hits: Hit[] }; count: number };
  cityResults?: Hit[];
  similar?: Hit[];
}

export interface ServiceListing {
  id: string;
  name?: string;
  description?: string;
  email?: string;
  phoneNumber?: string;
  ownerId?: string;
  status?: string;
  visible?: boolean;
  views?: number;
  serviceType?: string;
  serviceTypes?: string[];
  priceType?: 'Single' | 'Multi';
  price?: Figure;
  priceList?: { name: string; description?: string; price: number }[];
  priceTime?: string;
  businessLogo?: string;
  businessHours?: { day: string; value: string }[];
  address?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  location?: { lat: number; lon: number };
  locationData?: LocationData;
  additionalInfo?: string;
  image?: string;
  photos?: { url: string }[];
  videos?: { url: string }[];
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

/** A saved car or service; wishlist and cart entries have the same fields. */
export interface WishlistEntry {
  id: string;
  date: number;
  itemId: string;
  itemType: 'car' | 'service';
  user_email?: string;
  carId?: string;
  image?: string;
  /** Absent once the car or service is gone. */
  item?: Partial<CarListing> & { name?: string };
}

export interface OrderSummary {
  orderId: string;
  date: number;
  amount?: number;
  status?: string;
  carId?: string;
  item?: { year?: string | number; make?: string; model?: string; trim?: string; thumbnail?: string };
  name?: string;
  image?: string;
}

/** What each kind of notification needs to find its screen. */
export interface NotificationData {
  type?: string;
  id?: string;
  date?: string | number;
  orderId?: string;
  orderDate?: string | number;
  offerId?: string;
  userType?: string;
  carId?: string;
  eventId?: string;
  invoiceId?: string;
  routeType?: string;
}

export interface NotificationItem {
  _id: string;
  _source: {
    id: string;
    title?: string;
    subTitle?: string;
    date?: number;
    read?: boolean;
    notificationData?: NotificationData;
  };
}

export interface NotificationPage {
  list: NotificationItem[];
  totalCounts: number;
  unreadCounts: number;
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

export interface SubscriptionPlan {
  type: string;
  subType?: 'car' | 'dealer' | 'service';
  name?: string;
  amount?: number;
  months?: number;
  visible?: boolean;
  description?: string;
  color?: string;
  items?: Partial<Record<PlanItem, boolean>>;
}

/** A checkout that was begun and not finished. */
export interface BuyResume {
  id: string;
  carId?: string;
  carAmount?: number;
  /** Set when a service is being bought, not a car. */
  serviceId?: string;
  position?: number;
  carItem?: {
    thumbnail?: string;
    make?: string;
    model?: string;
    year?: string | number;
    vin?: string;
    series?: string;
    mileage?: number;
    price?: { open_price?: number };
  };
}

export interface BankAccount {
  id: string;
  name?: string;
  subtype?: string;
  mask?: string;
}

export interface AuctionEvent {
  name?: string;
  banner?: string;
  startDate: number;
  endDate: number;
  locationData?: LocationData;
  /** Digits; "0" is free. */
  entryAmount?: Figure;
  cars?: string[];
  users?: string[];
  views?: number;
  dealerOnly?: boolean;
}

export interface AuctionEventHit {
  _id: string;
  _source: AuctionEvent;
}
