import type { SellerOffer } from '@/api/records';

const LONGEST = 25;

/** The newest message, as far as a row has room for it. */
export function lastMessage({ list }: SellerOffer) {
  const [newest] = list;
  if (newest?.url) return 'Attachment';
  const text = newest?.text ?? '';
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

/** Whether no row holds a higher amount, whoever has named it; several may hold the same. */
export const isHighest = ({ amount }: SellerOffer, offers: SellerOffer[]) =>
  amount === Math.max(...offers.map((other) => other.amount ?? 0));
