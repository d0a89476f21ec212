import type { ChatMessage, OfferSide, OfferThread, ServiceOfferThread } from '@/api/records';

import type { Negotiation } from './negotiation';

/** What every chat shows of its thread. */
export type Talk = Negotiation &
  Pick<OfferThread | ServiceOfferThread, 'buyerId' | 'buyerData' | 'sellerData'>;

export type ChatEvent = 'pick a picture' | 'open the date form' | 'say' | 'download';

/** The words and addresses by which a chat about a car differs from one about a service. */
export interface ChatSettings<Known extends Talk = Talk> {
  /** The family of calls that keeps the talk. */
  path: 'offer' | 'servicesoffer';
  read: (thread: unknown) => Known | undefined;
  socketAddress: string;
  /** Of the meeting that both sides arrange. `form` stands over its fields where nothing else can be proposed. */
  words: { request: string; form?: string; title: string; requested: string; agreed: string };
  /** Whether only one buyer can have what the talk is about: a sale may have been to somebody else. */
  isUnique: boolean;
  /** Whether the seller can name a price here. */
  sellerProposes: boolean;
  /** Reports what the user does; of what is said, never the words. */
  log?: (event: ChatEvent, side: OfferSide, said?: Partial<ChatMessage>) => void;
}
