import { asIs, flag, listOf, number, oneOf, record, text, type Found } from '../fields';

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
    items: asIs<Partial<Record<PlanItem, boolean>>>,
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
