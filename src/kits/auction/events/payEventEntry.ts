import { errorToast } from '@/components/overlays/toasts';
import { startPayment } from '@/kits/plans/startPayment';

/** Starts the payment that lets the user bid in an auction event. */
export async function payEventEntry(eventId: string, endDate: number | undefined) {
  if (endDate && Date.now() > endDate) return errorToast('Event has ended');
  await startPayment({ type: 'auctionEvent', eventId });
}
