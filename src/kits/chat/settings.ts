import type { OfferThread, ServiceOfferThread } from '@/api/records';

import type { Negotiation } from './negotiation';

/** What every chat shows of its thread. */
export type Talk = Negotiation &
  Pick<OfferThread | ServiceOfferThread, 'buyerId' | 'buyerData' | 'sellerData'>;

/** The words and addresses by which a chat about a car differs from one about a service. */
export interface ChatSettings {
  /** The family of calls that keeps the talk. */
  path: 'offer' | 'servicesoffer';
  socketAddress: string;
  currency: '₹' | '$';
  /** Of the meeting that both sides arrange. */
  words: { request: string; title: string; requested: string; agreed: string };
  /** Whether the seller can name a price here. */
  sellerProposes: boolean;
}
