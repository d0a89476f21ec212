import { startPayment } from '@/kits/plans/startPayment';
import { serverTime } from '@/utils/clock';
import { errorToast } from '@/utils/toasts';

/** Starts the payment that lets the user bid in an auction event. */
export async function payEventEntry(eventId: string, endDate: number | undefined) {
  if (endDate && serverTime() > endDate) return errorToast('Event has ended');
  await startPayment({ type: 'auctionEvent', eventId });
}
