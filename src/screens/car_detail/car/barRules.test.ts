import type { CarBidStatus } from '@/api/records';
import type { BidPhase } from '@/kits/auction/bidding/bidding';

import { barRow, bidButton, canBuyNow } from './barRules';

const bidCar = { bidsEnabled: true };
const mine: CarBidStatus = { bidExists: true, highestBidder: true };
const outbid: CarBidStatus = { bidExists: true };

test.each<[string, object, CarBidStatus | undefined, BidPhase]>([
  ['contact', {}, undefined, 'open'],
  ['waiting', bidCar, undefined, 'open'],
  ['bid', bidCar, {}, 'open'],
  ['bid', bidCar, outbid, 'open'],
  ['leading', bidCar, mine, 'open'],
  ['bid', bidCar, {}, 'over'],
  ['undecided', bidCar, mine, 'over'],
  ['undecided', bidCar, { ...outbid, buyEnabled: '' }, 'over'],
  ['won', bidCar, { ...mine, buyEnabled: 'Yes' }, 'over'],
  ['declined', bidCar, { ...mine, buyEnabled: 'No' }, 'over'],
  ['soldOut', { ...bidCar, attributes: { sold: true } }, { ...mine, buyEnabled: 'Yes' }, 'over'],
  ['soldOut', { attributes: { sold: true } }, undefined, 'open'],
  ['soldOut', { status: 'CAR_SALE_PENDING' }, undefined, 'open'],
  ['unavailable', { visible: false }, undefined, 'open'],
  ['unavailable', { ...bidCar, visible: false }, mine, 'open'],
  ['won', { ...bidCar, visible: false }, { ...mine, buyEnabled: 'Yes' }, 'over'],
])('the bar is "%s" for %j with %j while bidding is %s', (row, car, status, phase) => {
  expect(barRow({ signedIn: true, car, status, phase })).toBe(row);
  expect(barRow({ signedIn: false, car, status, phase })).toBe('signIn');
});

const event = { auctionEvent: 'e1' };
const plain = { auctionEvent: '' };

test.each<[string, string | undefined, { auctionEvent: string }, CarBidStatus, BidPhase]>([
  ['Starting Soon', undefined, event, { isPaidUser: true }, 'ahead'],
  ['Place a Bid', 'bid', plain, { bidsLeft: 3 }, 'ahead'],
  ['Bid Expired', undefined, event, {}, 'over'],
  ['Bid Expired', undefined, plain, { bidsLeft: 0 }, 'over'],
  ['Placed Bid', undefined, event, { bidExists: true }, 'open'],
  ['Join Event To Place Bid', 'join', event, { bidsLeft: 0 }, 'open'],
  ['Place a Bid', 'bid', event, { isPaidUser: true, bidsLeft: 0 }, 'open'],
  ['Get More Bids', 'buyBids', plain, { bidsLeft: 0 }, 'open'],
  ['Place a Bid', 'bid', plain, { bidsLeft: 1 }, 'open'],
])('"%s" does %s for %j with %j while bidding is %s', (text, press, car, status, phase) => {
  const button = bidButton(car, status, phase);
  expect([button.text, button.press]).toEqual([text, press]);
});

test.each([
  [true, {}],
  [false, { price: undefined }],
  [false, { price: { buy_now_price: '' } }],
  [false, { bidsEnabled: true }],
  [false, { attributes: { sold: true } }],
  [false, { status: 'CAR_SALE_PENDING' }],
  [false, { visible: false }],
])('buying at once is possible: %s, with %j', (possible, change) => {
  expect(canBuyNow({ carId: 'c1', price: { buy_now_price: '435000' }, ...change })).toBe(possible);
});
