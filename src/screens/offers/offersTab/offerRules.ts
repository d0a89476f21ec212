import type { SellerOffer } from '@/api/records';
import { OFFER_STATUS } from '@/kits/contact/offerStatus';

const LONGEST = 25;

/** The newest message, as far as a row has room for it. */
export function lastMessage({ list }: SellerOffer) {
  const [newest] = list;
  if (newest?.url) return 'Attachment';
  const text = newest?.text ?? '';
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

/** The seller's own price, while the buyer thinks it over, is no offer. */
const offered = ({ amount, status }: SellerOffer) =>
  Number(status) === OFFER_STATUS.PROCESSING ? 0 : Number(amount) || 0;

/** Whether no buyer offers more; several may offer the same. */
export const isHighest = (offer: SellerOffer, offers: SellerOffer[]) =>
  offered(offer) > 0 && offers.every((other) => offered(other) <= offered(offer));
