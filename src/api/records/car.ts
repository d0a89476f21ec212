import type { GeoPoint } from '@/platform/position';

import type { SellerProfile } from './account';
import type { Buckets, CarTitle, Figure, LocationData, MediaItem, SearchPoint } from './common';
import type { SavedMark } from './saved';

export type VehicleType = 'car' | 'bike' | 'scooter';

export interface OdometerRange {
  min?: Figure;
  max?: Figure;
}

export interface CarAttributes extends CarTitle {
  /** The body type. */
  type?: string;
  engine?: string;
  fuel_type?: string;
  transmission?: string;
  owners?: string | number;
  ownership_type?: string;
  condition?: string;
  odometer?: number;
  odometerRange?: OdometerRange;
  exterior_color?: string;
  interior_color?: string;
  insurance?: string;
  insurance_expiry_date?: number;
  fitness?: string;
  pickupDate?: string;
  arrivalDate?: string;
  onlineDate?: string;
  sold?: boolean;
  /** 0 sold elsewhere, 1 sold here. */
  soldReason?: number;
}

export interface CarPrice {
  buy_now_price?: Figure;
  reserve_price?: Figure;
  open_price?: Figure;
}

export interface Equipment {
  group: string;
  name: string;
  availability?: string;
  type?: string;
  value?: string;
  selected?: boolean;
}

export interface ConditionAnswer {
  /** The question's `_id`. */
  id: string;
  /** Positions among the question's options; -1 is none. */
  selectedOption?: number | number[];
  notes?: string;
  hasSubQuestion?: boolean;
  choice?: boolean;
  category?: string;
}

export interface ConditionQuestion {
  _id: string;
  _source: {
    category: string;
    question: string;
    keyword?: string;
    options: { name: string }[];
    /** Asks "Yes" or "No" first; "Yes" leads to the options. */
    hasSubQuestion?: boolean;
    subQuestion?: string;
  };
}

export interface ConditionQuestions {
  list: ConditionQuestion[];
  aggregations: { categories: Buckets };
}

/** The same questions, sorted by category. */
export interface GroupedConditionQuestions {
  aggregations: {
    group_by_field: {
      buckets: { key: string; top_documents: { hits: { hits: ConditionQuestion[] } } }[];
    };
  };
}

/** What listings and search hits have in common. */
interface CarFacts {
  vin?: string;
  vehicle_type?: VehicleType;
  fuel_type?: string;
  locationData?: LocationData;
  seller?: { type?: 'user' | 'dealer'; verified?: boolean };
  seller_id?: string;
  badges?: string[];
  /** The certifier's e-mail, or "". */
  certifier?: string;
  views?: number;
  status?: string;
  visible?: boolean;
  bidsEnabled?: boolean;
  bidsStartingPrice?: Figure;
  bidsEndingPrice?: Figure;
  bidsStartingTimeStamp?: number;
  /** When bidding closes. */
  bidsTimeStamp?: number;
  highestBid?: { amount: Figure };
  /** The event's id, or "". */
  auctionEvent?: string;
  runNumber?: number;
}

export interface CarListing extends CarFacts {
  carId: string;
  attributes?: CarAttributes;
  price?: CarPrice;
  /** Oldest first. */
  pricing_history?: (CarPrice & { date: number })[];
  marketPrice?: { minData?: { average?: number }; maxData?: { average?: number } };
  location?: GeoPoint | null;
  photos?: MediaItem[];
  videos?: MediaItem[];
  thumbnail?: string;
  equipments?: Equipment[];
  conditions?: ConditionAnswer[];
  additionalInfo?: string;
  /** "YYYY-MM-DD" and "HH:MM", as the seller chose them. */
  bidsDate?: string;
  bidsTime?: string;
  /** Newest first. */
  auctionHistory?: { price: Figure; date: number }[];
  reportId?: string;
  reportType?: string;
  /** Kept as it came: the server is asked with it. */
  createdAt?: Figure;
  /** The signed-in user's own entries for this car. */
  wishlist?: SavedMark | null;
  cart?: SavedMark;
  offer?: { id: string; status?: number; amount?: number; timestamp?: number };
  loan?: { id?: string; eligible?: boolean };
  sellerDetails?: SellerProfile;
}

/** A car in its seller's own lists. */
export interface SellerCar extends CarListing {
  bidsCounts?: number;
  /** The seller's phone. */
  number?: string;
}

export interface CarSearchHit {
  _id: string;
  _source: CarFacts &
    CarTitle & {
      car_id?: string;
      carId?: string;
      image?: string;
      price?: Figure;
      body_style?: string;
      transmission?: string;
      exterior_color?: string;
      engine?: string;
      doors?: number;
      odometer?: number;
      odometerRange?: OdometerRange;
      location?: SearchPoint | null;
      sold?: boolean;
      created_at?: number;
      wishlist?: SavedMark[];
      cart?: SavedMark[];
    };
}
