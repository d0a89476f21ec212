import type { BidSummary } from '@/api/records';

import { awaitsDecision, bidderButton, bidderChip, canRelist, ownerChip } from './bidRules';

const now = Date.parse('2026-03-04T10:00:00.000Z');
const over = now - 1;
const ahead = now + 1;
const me = 'me@example.com';
const mine = { user: me, amount: 500_000 };
const others = { user: 'other@example.com', amount: 600_000 };
const bidding = (fields: Partial<BidSummary>): BidSummary => ({ carId: 'c1', ...fields });

test.each([
  [{ timePeriod: ahead, sellerAgreed: 'Yes' }, 'Receiving Bids'],
  [{ timePeriod: over, sellerAgreed: 'Yes' }, 'Accepted'],
  [{ timePeriod: over, sellerAgreed: 'No' }, 'Expired'],
  [{ timePeriod: over }, 'Expired'],
] as const)('for the owner, %j is %s', (fields, text) =>
  expect(ownerChip(bidding(fields), now).text).toBe(text),
);

test.each([
  [{ highestBid: mine, sellerAgreed: 'Yes' }, 'Won'],
  [{ highestBid: mine, sellerAgreed: 'No' }, 'Rejected'],
  [{ highestBid: mine, sellerAgreed: '' }, 'Winning Bid'],
  [{ highestBid: others, sellerAgreed: 'Yes' }, 'Losing Bid'],
] as const)('for a bidder, %j is %s', (fields, text) =>
  expect(bidderChip(bidding(fields), me).text).toBe(text),
);

test.each([
  ['CAR_BID_EXPIRED', undefined, undefined, false, true],
  ['CAR_BID_EXPIRED', others, '', true, false],
  ['CAR_BID_EXPIRED', others, 'Yes', false, false],
  ['CAR_BID_REJECTED', others, 'No', false, true],
  ['CAR_UPLOAD_APPROVED', others, '', false, false],
] as const)('%s, highest bid %j, decision %s', (status, highestBid, sellerAgreed, decides, relists) => {
  const one = bidding({ highestBid, sellerAgreed, car: { status } });
  expect([awaitsDecision(one, status), canRelist(one)]).toEqual([decides, relists]);
});

test.each([
  ['CAR_BID_ACCEPTED', mine, 'View Car', true],
  ['CAR_BID_ACCEPTED', others, 'Bid Expired', false],
  ['CAR_BID_EXPIRED', mine, 'Reviewing', true],
  ['CAR_BID_EXPIRED', others, 'Bid Expired', false],
  ['CAR_BID_REJECTED', mine, 'Bid Rejected', false],
  ['CAR_BID_REJECTED', others, 'Bid Expired', false],
  ['CAR_UPLOAD_APPROVED', others, 'Place New Bid', true],
])('%s with %j offers "%s"', (status, highestBid, text, opens) =>
  expect(bidderButton(bidding({ highestBid, car: { status } }), me)).toEqual({ text, opens }),
);

test('a sold car takes no new bid', () =>
  expect(bidderButton(bidding({ car: { sold: true } }), me)).toEqual({
    text: 'Place New Bid',
    opens: false,
  }));
