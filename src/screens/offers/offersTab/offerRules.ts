import type { SellerOffer } from '@/api/records';

const LONGEST = 25;

/** The newest message, as far as a row has room for it. */
export function lastMessage({ list = [] }: SellerOffer) {
  const [newest] = list;
  if (newest?.url) return 'Attachment';
  const text = newest?.text ?? '';
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

export const highestAmount = (offers: SellerOffer[]) =>
  Math.max(0, ...offers.map(({ amount }) => Number(amount) || 0));
