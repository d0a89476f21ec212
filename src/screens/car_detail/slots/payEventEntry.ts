import { errorToast } from '@/components/overlays/toasts';
import { startPayment } from '@/screens/payments/startPayment';

/** Pays for taking part in an auction event, which opens its cars to the user's bids. */
export async function payEventEntry(eventId: string, endDate = Infinity) {
  if (Date.now() > endDate) return errorToast('Event has ended');
  await startPayment({ type: 'auctionEvent', eventId });
}
