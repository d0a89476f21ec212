import type { ChatMessage, OfferSide, UserAccount } from '@/api/records';
import { knownName, personName } from '@/utils/names';

import { otherSide } from '../negotiation';
import type { Talk } from '../settings';
import type { Chat } from '../useChat';

export const partyOf = ({ buyerData, sellerData }: Talk, side: OfferSide) =>
  side === 'Seller' ? sellerData : buyerData;

/** Whoever isn't the buyer speaks for the seller: the owner, or staff who look after a dealer. */
export const sideOf = ({ email }: UserAccount, { buyerId }: Talk): OfferSide =>
  email === buyerId ? 'Buyer' : 'Seller';

/** The other party, as a chat's header names it: "Asha R." */
export function titleOf(user: UserAccount, talk: Talk) {
  if (!talk.buyerData || !talk.sellerData) return '';
  const { firstName, lastName = '' } = partyOf(talk, otherSide(sideOf(user, talk))) ?? {};
  return `${firstName || 'Guest'} ${lastName.charAt(0)}.`;
}

export const isOwn = ({ author }: ChatMessage, { user }: Pick<Chat, 'user'>) => author.id === user.email;

/** Staff may speak for the seller: their cards too bear the seller's name. */
export const senderOf = ({ userType }: ChatMessage, { talk, userType: viewer }: Chat) =>
  partyOf(talk, userType ?? otherSide(viewer));

export const senderName = (message: ChatMessage, chat: Chat) =>
  isOwn(message, chat)
    ? knownName({ firstName: chat.user.firstName || 'ME', lastName: chat.user.lastName })
    : personName(senderOf(message, chat));
