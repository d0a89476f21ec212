import type { BidSummary } from '@/api/records';

import { formatDate, outcomeButton, statusChip } from './carBidRules';

const owner = 'owner@example.com';
const winner = 'winner@example.com';
const loser = 'loser@example.com';
const bidding = (fields: Partial<BidSummary>): BidSummary => ({
  carId: 'c1',
  user: owner,
  highestBid: { user: winner, amount: 500_000 },
  ...fields,
});

test.each([
  ['Yes', winner, 'Won'],
  ['Yes', loser, 'Lost'],
  ['', winner, 'Winning Bid'],
  ['', loser, 'Losing Bid'],
  ['No', winner, 'Rejected'],
] as const)('decision "%s", for %s: %s', (sellerAgreed, email, text) =>
  expect(statusChip(bidding({ sellerAgreed }), email, false).text).toBe(text),
);

test.each([
  ['No', owner, '', false, 'Rejected Bid', undefined],
  ['No', winner, '', false, 'Lost Bid', undefined],
  ['Yes', loser, '', false, 'Lost Bid', undefined],
  ['Yes', owner, '', false, 'Waiting On Buyer', undefined],
  ['Yes', winner, '', false, 'Book Slot', 'slots'],
  // The invoice itself couldn't be read.
  ['Yes', owner, 'i1', false, 'Waiting On Buyer', 'slot details'],
  ['Yes', winner, 'i1', false, 'Booking Details', 'slot details'],
  ['Yes', owner, 'i1', true, 'Booking Details', 'slot details'],
] as const)('%s, %s, invoice "%s": %s', (sellerAgreed, email, invoiceId, has, ...expected) => {
  const { text, leadsTo } = outcomeButton(bidding({ sellerAgreed, invoiceId }), email, has);
  expect([text, leadsTo]).toEqual(expected);
});

test('a bid is dated by the calendar', () => {
  const now = Date.parse('2026-03-04T10:00:00');
  const hoursAgo = (hours: number) => formatDate(now - hours * 3_600_000, now);
  expect([9, 11, 72, 192].map(hoursAgo)).toEqual([
    'Today',
    'Yesterday',
    'Sunday',
    new Date(now - 192 * 3_600_000).toLocaleDateString(),
  ]);
});
