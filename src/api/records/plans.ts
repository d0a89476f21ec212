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

export interface SubscriptionPlan {
  type: string;
  subType?: 'car' | 'dealer' | 'service';
  name?: string;
  amount?: number;
  months?: number;
  visible?: boolean;
  description?: string;
  color?: string;
  items?: Partial<Record<PlanItem, boolean>>;
}

/** What so many cars listed with the user's promotion code are worth. */
export interface ReferralTier {
  /** The number of cars, as digits. */
  type: string;
  amount: number;
}
