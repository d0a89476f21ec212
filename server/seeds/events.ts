/*
 * Makes the auction events from a table, with times relative to the moment passed in. A row names
 * its window by key, and the windows are exported so that others can use the same times. With one
 * window running, two ahead and one over, each state of an event is there at any start.
 */
import { mediaKey } from '../http/json';
import type { AuctionEvent } from '../records';
import { DAY, HOUR } from '../time';
import { carId, email, eventId } from './ids';

/**
 * Both are offsets to be added to a moment, negative for the past; opens must be the smaller one.
 */
type Window = [opens: number, closes: number];

/** Counted from the start; cars in an event take bids for exactly as long. */
export const eventWindows: Record<'now' | 'soon' | 'dealers' | 'past', Window> = {
  now: [-HOUR, 3 * HOUR],
  soon: [DAY, DAY + 4 * HOUR],
  dealers: [3 * DAY, 3 * DAY + 6 * HOUR],
  past: [-9 * DAY, -8 * DAY],
};

/**
 * Cars are given by seed number and users by account name; both become full ids and addresses
 * below. The banner car need not take part: the second row has car 18 but shows 32.
 */
type Row = [
  key: keyof typeof eventWindows,
  name: string,
  entry: string,
  views: number,
  cars: number[],
  users: string[],
  /** The car on its banner. */
  banner: number,
];

// prettier-ignore
const rows: Row[] = [
  ['now',     'Hyderabad Premium Evening', '2500', 318, [19],         ['dealer', 'smalldealer'],          19],
  ['soon',    'Weekend Car Carnival',      '0',    146, [18],         [],                                 32],
  ['dealers', 'Partner Stock Exchange',    '1000', 52,  [],           ['dealer'],                         40],
  ['past',    'Monsoon Clearance',         '500',  874, [30, 33, 37], ['dealer', 'buyer', 'smalldealer'], 30],
];

/**
 * Ids follow the row order, and a notification points to event 2 by number, so new rows belong at
 * the end.
 */
export const events = (now: number): AuctionEvent[] =>
  rows.map(([key, name, entryAmount, views, cars, users, banner], index) => {
    // For 'now' the event opened an hour ago and closes in three.
    const [opens, closes] = eventWindows[key];
    return {
      id: eventId(index + 1),
      name,
      banner: mediaKey(`cars/${carId(banner)}/front.png`),
      startDate: now + opens,
      endDate: now + closes,
      locationData: { address: 'HITEX Road, Madhapur', city: 'Hyderabad', state: 'TS' },
      entryAmount,
      cars: cars.map(carId),
      users: users.map(email),
      views,
      ...(key === 'dealers' && { dealerOnly: true }),
    };
  });
