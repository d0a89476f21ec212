import type { CarListing } from '@/api/records';
import { systemAlert } from '@/platform/systemAlert';
import { store } from '@/store';

import { fetchBidStatus } from './bidding';

/**
 * Another price, end or event starts the bidding anew: the bids so far go, and with them the slot that a winner has paid
 * for. Where there are any, or nobody can tell, the seller decides.
 */
export async function mayEndBidding({ carId, bidsEnabled }: Pick<CarListing, 'carId' | 'bidsEnabled'>) {
  if (!bidsEnabled) return true;
  const email = store.getState().user.user?.email ?? '';
  const status = await fetchBidStatus(carId, email).catch(() => undefined);
  if (status && !status.highestBid) return true;
  const warning = 'The bids on your vehicle will be lost, and so will a slot that its winner has booked.';
  return (await systemAlert('End the bidding?', warning, ['Cancel', 'End Bidding'])) === 'End Bidding';
}
