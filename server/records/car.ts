export type VehicleType = 'car' | 'bike' | 'scooter';

export interface Place {
  address: string;
  city: string;
  state: string;
  zipCode: string;
  country?: string;
}

export interface MediaItem {
  url: string;
  validated: boolean;
}

export interface Equipment {
  group: string;
  name: string;
  availability: string;
  type: 'boolean' | 'string';
  value?: string;
  selected: boolean;
}

export interface ConditionAnswer {
  id: string;
  selectedOption: number | number[];
  notes?: string;
  hasSubQuestion: boolean;
  choice?: boolean;
  category: string;
}

export interface CarAttributes {
  year: string;
  make: string;
  model: string;
  trim: string;
  /** The body type. */
  type: string;
  engine: string;
  fuel_type: string;
  transmission: string;
  owners: string;
  ownership_type: string;
  condition?: string;
  odometer: number;
  odometerRange: { min: number; max: number };
  exterior_color: string;
  interior_color?: string;
  insurance: 'Yes' | 'No';
  insurance_expiry_date: string;
  fitness: string;
  pickupDate?: string;
  arrivalDate?: string;
  onlineDate?: string;
  sold?: boolean;
  /** 0 sold elsewhere, 1 sold here. */
  soldReason?: number;
}

interface CarPrice {
  buy_now_price: string;
  reserve_price: number;
  open_price: number;
}

export interface Car {
  carId: string;
  /** The registration number, or a VIN. */
  vin: string;
  vehicle_type: VehicleType;
  fuel_type: string;
  seller_id: string;
  status: string;
  visible: boolean;
  createdAt: number;
  views: number;
  thumbnail: string;
  photos: MediaItem[];
  videos: MediaItem[];
  equipments: Equipment[];
  conditions: ConditionAnswer[];
  price: CarPrice;
  /** Oldest first. */
  pricing_history: (CarPrice & { date: number })[];
  marketPrice: { minData: { average: number }; maxData: { average: number } };
  badges: string[];
  /** The certifier's e-mail, or "". */
  certifier: string;
  location: { latitude: number; longitude: number } | null;
  locationData: Partial<Place>;
  additionalInfo: string;
  reportId?: string;
  reportType?: string;
  promotionCode?: string;
  soldText?: string;
  attributes: Partial<CarAttributes>;
  bidsEnabled: boolean;
  bidsStartingPrice?: string;
  bidsEndingPrice?: string;
  bidsDate?: string;
  bidsTime?: string;
  bidsStartingTimeStamp?: string;
  /** When bidding closes. */
  bidsTimeStamp?: string;
  /** Newest first. */
  auctionHistory: { price: string; date: number }[];
  /** The event's id, or "". */
  auctionEvent: string;
  runNumber?: number;
}

export interface Bid {
  user: string;
  amount: number;
  date: number;
}

/** One round of bidding on a car; selling it by bids again starts a new one. */
export interface Bidding {
  carId: string;
  bids: Bid[];
  /** The owner's decision on the highest bid. */
  sellerAgreed: '' | 'Yes' | 'No';
  /** Set once the winner has booked a slot. */
  invoiceId: string;
  /** By e-mail; whoever is missing has all of them. */
  bidsLeft: Record<string, number>;
}

export interface Invoice {
  id: string;
  carId: string;
  user: string;
  slot: { day: string; time: string };
  amount: number;
}

export interface AuctionEvent {
  id: string;
  name: string;
  banner: string;
  startDate: number;
  endDate: number;
  locationData: { address: string; city: string; state: string };
  /** Digits; "0" is a free event. */
  entryAmount: string;
  /** In the order of their running numbers. */
  cars: string[];
  /** E-mails of those who joined. */
  users: string[];
  views: number;
  dealerOnly?: boolean;
}

export interface ConditionQuestion {
  _id: string;
  _source: {
    category: string;
    question: string;
    keyword: string;
    options: { name: string }[];
    hasSubQuestion: boolean;
    subQuestion?: string;
  };
}

/** What the registration office knows about a vehicle that isn't listed yet. */
export interface KnownVehicle {
  vin: string;
  year: string;
  make: string;
  model: string;
  trim: string;
  type: string;
  fuel_type: string;
  transmission: string;
  engine: string;
}
