/*
 * Puts chosen seed cars into states other than a plain sale and builds the bids that go with them.
 * `situations` maps a car's number to a function that returns just the fields to replace, which
 * the car seeds then spread over the ordinary car. `biddings` needs those finished cars, since it
 * picks the ones with bids enabled and reckons amounts from their prices. The situations, the bid
 * rows and the extras are tied together by car number alone.
 */
import { mediaKey } from '../http/json';
import type { Bidding, Car } from '../records';
import { clockDate, clockTime, DAY, HOUR, iso, MINUTE } from '../time';
import { eventWindows } from './events';
import { carId, DEFAULT_CERTIFIER, email, eventId, invoiceId } from './ids';
import { acrossTown, baner, type Spot } from './places';

/**
 * Sets coordinates and place name together, so that a moved car never shows the old one of the
 * two.
 */
const at = ({ place, latitude, longitude }: Spot): Partial<Car> => ({
  location: { latitude, longitude },
  locationData: place,
});

/**
 * Status and visibility change together here. Cars 13 to 17 set their status without this helper
 * and so stay visible after their auction.
 */
const offline = (status: string): Partial<Car> => ({ status, visible: false });

const certified: Partial<Car> = { badges: ['certified'], certifier: DEFAULT_CERTIFIER };

/** What differs from an ordinary car for sale, by the car's number. */
export function situations(now: number): Record<number, (car: Car) => Partial<Car>> {
  // The result replaces the car's whole `attributes` object, so the old attributes have to be
  // spread in first. Without that, make, model and the rest would be lost.
  const sold = (car: Car): Partial<Car> => ({
    ...offline('CAR_SOLD'),
    attributes: { ...car.attributes, sold: true, soldReason: 1 },
  });

  /** Sold by bids from 70 % of its price on, within a window given from now on. */
  const byBids = (car: Car, opens: number, closes: number): Partial<Car> => {
    // Prices are kept as text, hence the conversions. Car 11 at 1420000 starts at 994000.
    const start = Math.round(Number(car.price.buy_now_price) * 0.7);
    // The history entry is dated at the opening, but at least one hour back. An auction that
    // opened a day ago gets that moment, one that has yet to open gets an hour ago.
    return {
      bidsEnabled: true,
      bidsStartingPrice: String(start),
      bidsEndingPrice: car.price.buy_now_price,
      bidsDate: clockDate(now + closes),
      bidsTime: clockTime(now + closes),
      bidsStartingTimeStamp: iso(now + opens),
      bidsTimeStamp: iso(now + closes),
      auctionHistory: [{ price: String(start), date: now + Math.min(opens, -HOUR) }],
    };
  };
  // Their owner may see the bids; on the free plan there is a plan sheet before them.
  const bidsOver = (car: Car, status = 'CAR_ONLINE') => ({
    ...byBids(car, -4 * DAY, -3 * HOUR),
    badges: ['diamond'],
    status,
  });

  // Numbers without an entry, such as 21, 22 and 28 to 41, remain ordinary cars.
  return {
    // The seeded registration lookup names this same number, so the two have to change together.
    1: () => ({ vin: 'TS09CD5678' }),
    2: () => ({ badges: ['boost'] }),
    3: () => ({ badges: ['diamond'] }),
    4: (car) => ({
      ...certified,
      videos: ['around', 'inside'].map((name) => ({
        url: mediaKey(`cars/${car.carId}/${name}.mp4`),
        validated: true,
      })),
    }),
    5: sold,
    6: () => ({ certifier: DEFAULT_CERTIFIER }),
    // The new `attributes` object replaces the full one, so engine, odometer and all others are
    // gone from this draft.
    7: ({ attributes: { year, make, model, trim } }) => ({
      ...draft,
      ...offline('CAR_UPLOAD_INITIATED'),
      attributes: { year, make, model, trim },
    }),
    8: () => ({ ...offline('CAR_PRICE'), location: null, locationData: {}, additionalInfo: '' }),
    9: () => offline('CAR_REVIEW_SUBMIT'),
    10: () => offline('GOOGLE_VISION_IMAGES_REJECTED'),
    // Open auctions lead the list of popular ones.
    11: (car) => ({ ...byBids(car, -DAY, 2 * DAY), badges: ['diamond'], views: 385 }),
    12: (car) => ({ ...byBids(car, -2 * DAY, 40 * MINUTE), views: 380 }),
    // Closes 40 minutes after `now`, so this auction runs out soon after the seeds are built.
    13: (car) => bidsOver(car),
    14: (car) => bidsOver(car, 'CAR_BID_ACCEPTED'),
    15: (car) => bidsOver(car, 'CAR_BID_ACCEPTED'),
    16: (car) => bidsOver(car, 'CAR_BID_REJECTED'),
    17: (car) => bidsOver(car),
    18: (car) => ({
      ...byBids(car, ...eventWindows.soon),
      ...certified,
      auctionEvent: eventId(2),
      runNumber: 1,
    }),
    19: (car) => ({
      ...byBids(car, ...eventWindows.now),
      ...certified,
      auctionEvent: eventId(1),
      runNumber: 1,
    }),
    20: () => certified,
    23: () => offline('CAR_SALE_PENDING'),
    // The later status replaces CAR_SOLD, while the car stays invisible and its attributes stay
    // sold.
    24: (car) => ({ ...sold(car), status: 'CAR_PICKUP_BY_BUYER_COMPLETED' }),
    25: sold,
    26: () => at(acrossTown),
    27: () => ({ ...at(baner), vin: 'MH12KT4471' }),
    // The empty list takes away the diamond badge that `bidsOver` sets.
    42: (car) => ({ ...bidsOver(car), badges: [] }),
  };
}

const draft: Partial<Car> = {
  thumbnail: '',
  photos: [],
  conditions: [],
  price: { buy_now_price: '', reserve_price: 0, open_price: 0 },
  pricing_history: [],
  location: null,
  locationData: {},
  additionalInfo: '',
};

type BidRow = [car: number, account: string, percentOfPrice: number, hoursAgo: number];

// Highest last, as they came in.
const bids: BidRow[] = [
  [11, 'dealer', 72, 20],
  [12, 'dealer', 71, 30],
  [12, 'buyer', 74, 5],
  [13, 'dealer', 73, 50],
  [13, 'buyer', 78, 26],
  [14, 'dealer', 75, 40],
  [14, 'buyer', 81, 12],
  [15, 'buyer', 79, 18],
  [16, 'buyer', 70.5, 22],
  [19, 'smalldealer', 74, 0.5],
  [42, 'buyer', 76, 30],
];

/**
 * Entries replace whole fields of the derived bidding. For car 11 that adds the small dealer, who
 * has no bid there and none left.
 */
const special: Record<number, Partial<Bidding>> = {
  11: { bidsLeft: { [email('dealer')]: 4, [email('smalldealer')]: 0 } },
  14: { sellerAgreed: 'Yes' },
  15: { sellerAgreed: 'Yes', invoiceId: invoiceId(1) },
  16: { sellerAgreed: 'No' },
};

export const biddings = (now: number, cars: Car[]): Bidding[] =>
  cars
    .filter((car) => car.bidsEnabled)
    .map((car) => {
      // Cars carry just their id, so each row's number is turned into an id for the comparison.
      const own = bids.filter(([no]) => carId(no) === car.carId);
      // Cars 17 and 18 take bids but have no rows. Their number falls back to 0, which has no
      // extras, and spreading the undefined clone adds nothing.
      const no = own[0]?.[0] ?? 0;
      // Car 16 at 420000 with 70.5 percent gives a bid of 296100, just above its start of 294000.
      // Every bidder has 4 bids left unless the extras say otherwise.
      return {
        carId: car.carId,
        bids: own.map(([, account, percent, hours]) => ({
          user: email(account),
          amount: Math.round((Number(car.price.buy_now_price) * percent) / 100),
          date: now - hours * HOUR,
        })),
        sellerAgreed: '',
        invoiceId: '',
        bidsLeft: Object.fromEntries(own.map(([, account]) => [email(account), 4])),
        // A copy: bids change it, and the next reset starts from here again.
        ...structuredClone(special[no]),
      };
    });
