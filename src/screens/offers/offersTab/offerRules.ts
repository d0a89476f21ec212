import type { SellerOffer } from '@/api/records';

const LONGEST = 25;

/** The newest message, as far as a row has room for it. */
export function lastMessage({ list }: SellerOffer) {
  const [newest] = list;
  if (newest?.url) return 'Attachment';
  const text = newest?.text ?? '';
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

/** The amount is the seller's own price while the buyer thinks that over: until somebody says something else. */
function offered({ amount, list }: SellerOffer) {
  const newest = list.find(({ type }) => type !== 'sold');
  const isAsked = newest?.type === 'propose' && !newest.subType;
  return isAsked ? 0 : Number(amount) || 0;
}

/** Whether no buyer offers more; several may offer the same. */
export const isHighest = (offer: SellerOffer, offers: SellerOffer[]) =>
  offered(offer) > 0 && offers.every((other) => offered(other) <= offered(offer));
