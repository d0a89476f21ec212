import { flag, listOf, number, oneOf, record, text, type Found } from '../fields';

/** What a plan may unlock. */
const items = record({
  bids: flag,
  certifications: flag,
  auctionEvents: flag,
  offers: flag,
  testDrive: flag,
  normalLeads: flag,
  callLeads: flag,
  scannedLeads: flag,
  whatsappLeads: flag,
});
export type PlanItem = keyof Found<typeof items>;

export const plan = record(
  {
    type: text,
    subType: oneOf('car', 'dealer', 'service'),
    name: text,
    amount: number,
    months: number,
    visible: flag,
    description: text,
    color: text,
    items,
  },
  'type',
);
export interface SubscriptionPlan extends Found<typeof plan> {}

/** What so many cars listed with the user's promotion code are worth. */
const referralTier = record(
  {
    /** The number of cars, as digits. */
    type: text,
    amount: number,
  },
  'type',
  'amount',
);
export const referralTiers = listOf(referralTier);
export interface ReferralTier extends Found<typeof referralTier> {}
