import type { SellerOffer } from '@/api/records';
import { isOver } from '@/utils/schedule';

/** How far both sides of a talk are with the date for their meeting. */
export function meetingState(
  { isDateConfirmed, buyerSchedule }: Pick<SellerOffer, 'isDateConfirmed' | 'buyerSchedule'>,
  now = new Date(),
) {
  if (!isDateConfirmed) return buyerSchedule ? 'asked' : undefined;
  return buyerSchedule && isOver(buyerSchedule, now) ? 'over' : 'agreed';
}
