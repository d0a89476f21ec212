import type { OfferSide, OfferThread, UserAccount } from '@/api/records';
import { OFFER_SOCKET_URL } from '@/config';
import { openTalk } from '@/kits/chat/negotiation';
import { carThread } from '@/kits/chat/records';
import type { ChatSettings, Talk } from '@/kits/chat/settings';

export const carChat: ChatSettings = {
  path: 'offer',
  socketAddress: OFFER_SOCKET_URL,
  currency: '₹',
  words: {
    request: 'Request Test Drive',
    title: 'Test Drive Request',
    requested: 'requested a test drive on',
    agreed: 'Test Drive Accepted:',
  },
  sellerProposes: true,
};

export type CarTalk = Talk & Pick<OfferThread, 'carId'>;

export function readCarTalk(record: unknown): CarTalk | undefined {
  const thread = carThread(record);
  return thread && openTalk(thread);
}

/** Whoever isn't the buyer speaks for the seller: the owner, or staff who look after a dealer. */
export const sideOf = (user: UserAccount, { buyerId }: Talk): OfferSide =>
  user.email === buyerId ? 'Buyer' : 'Seller';
