/*
 * Provides the plans on sale to car sellers, dealers and service providers, and the rewards for
 * referrals. Each plan says what it unlocks through a full table of yes and no, and describes
 * itself in HTML or a plain sentence. Both lists are built anew on every call, so a caller that
 * changes its copy does not touch the next one.
 */
import type { Plan, PlanItem, ReferralTier } from '../records';

/**
 * The full set of features, from which unlock makes its keys. An item left out here would be
 * missing from every plan, even where a plan names it.
 */
const every: PlanItem[] = [
  'bids',
  'certifications',
  'auctionEvents',
  'offers',
  'testDrive',
  'normalLeads',
  'callLeads',
  'scannedLeads',
  'whatsappLeads',
];

/**
 * Gives every feature a key, so a locked one reads false and not undefined: unlock('offers') has
 * nine keys with offers alone true, and unlock() has nine times false. Object.fromEntries loses
 * the key names in its type, which is why the cast is needed; it holds as long as the list above
 * is complete.
 */
const unlock = (...items: PlanItem[]) =>
  Object.fromEntries(every.map((item) => [item, items.includes(item)])) as Record<PlanItem, boolean>;

/**
 * The words go into the markup as they stand, so a < or & in them has to be written as an entity.
 * The first argument becomes the heading, the others the bullet points.
 */
const page = (promise: string, ...points: string[]) =>
  `<h3>${promise}</h3><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`;

/** Richest first: the first plan found among a car's badges is the one that applies. */
export const plans = (): Plan[] => [
  {
    type: 'certified',
    subType: 'car',
    name: 'Certified',
    amount: 1999,
    visible: true,
    color: '#129D60',
    items: unlock(...every),
    description: page(
      'Sell with proof',
      'An inspector checks your car on 120 points at your place',
      'Buyers read the report on the car page',
      'Take part in auction events',
    ),
  },
  {
    type: 'diamond',
    subType: 'car',
    name: 'Popular',
    amount: 999,
    months: 3,
    visible: true,
    color: '#AE3BF1',
    items: unlock(...every.filter((item) => item !== 'auctionEvents')),
    description: page(
      'Three months at the top',
      'Shown before other cars of its kind',
      'Answer every offer and take bids',
      'See who called and who scanned your poster',
    ),
  },
  {
    type: 'boost',
    subType: 'car',
    name: 'Featured',
    amount: 499,
    months: 1,
    visible: true,
    color: '#ED6E27',
    items: unlock('offers', 'testDrive', 'normalLeads'),
    description: page('A month in front', 'Answer offers', 'Arrange test drives', 'See who is interested'),
  },
  {
    type: 'free',
    subType: 'car',
    name: 'Free',
    amount: 0,
    visible: false,
    color: '#7C7C7C',
    items: unlock(),
    description: page('List for free', 'Your car is found in every search'),
  },
  {
    type: 'dealer_saver',
    subType: 'dealer',
    name: 'Dealer Saver',
    amount: 4999,
    months: 12,
    visible: true,
    color: '#1A74D3',
    items: unlock(...every),
    description: page(
      'Everything for a year',
      'Any number of cars',
      'All leads: calls, poster scans, WhatsApp',
      'Certification, bids and auction events',
    ),
  },
  {
    type: 'dealer_free',
    subType: 'dealer',
    name: 'Dealer Free',
    amount: 0,
    visible: true,
    color: '#7C7C7C',
    items: unlock('offers', 'normalLeads'),
    description: page('Start for free', 'List your cars', 'Answer offers and direct leads'),
  },
  {
    type: 'service_saver',
    subType: 'service',
    name: 'Service Saver',
    amount: 1499,
    months: 12,
    visible: true,
    color: '#1A74D3',
    items: unlock('offers', 'normalLeads'),
    description: 'Your services shown first in their area, with requests and bookings for a whole year.',
  },
  {
    type: 'service_free',
    subType: 'service',
    name: 'Service Free',
    amount: 0,
    visible: true,
    color: '#7C7C7C',
    items: unlock('offers'),
    description: 'List your services and answer requests.',
  },
];

/** Reward in rupees by the number of cars that came with a promotion code; the top one last. */
export const referralTiers = (): ReferralTier[] => [
  { type: '1', amount: 500 },
  { type: '5', amount: 2000 },
  { type: '10', amount: 4500 },
];
