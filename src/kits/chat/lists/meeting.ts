import type { SellerOffer } from '@/api/records';
import { serverTime } from '@/utils/clock';
import { isOver } from '@/utils/schedule';

/** How far both sides of a talk are with the date for their meeting. */
export function meetingState(
  { isDateConfirmed, buyerSchedule }: Pick<SellerOffer, 'isDateConfirmed' | 'buyerSchedule'>,
  now = new Date(serverTime()),
) {
  if (!isDateConfirmed) return buyerSchedule ? 'asked' : undefined;
  return buyerSchedule && isOver(buyerSchedule, now) ? 'over' : 'agreed';
}
