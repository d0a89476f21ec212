import type { Role, SellerCar } from '@/api/records';
import { eventOf } from '@/kits/auction/events/eventOf';
import { isStaff } from '@/kits/plans/entitlements';
import { serverTime } from '@/utils/clock';
import { isSold } from '@/utils/isSold';

/** Whether the seller may still change the listing: not what buyers see, nor what somebody has bid on. */
export function isEditable(car: SellerCar, role: Role | undefined, now = serverTime()) {
  if (isStaff(role)) return true;
  if (isSold(car) || car.visible || car.status === 'CAR_ONLINE') return false;
  if (!car.thumbnail || !car.bidsEnabled) return true;

  const { auctionEvent, bidsStartingTimeStamp: opens = Infinity, bidsTimeStamp: closes = 0 } = car;
  const isRunning = auctionEvent && opens <= now && now <= closes;
  return !isRunning && !car.bidsCounts;
}

/** Certified cars go into events, one at a time. */
export const fitsEvents = (car: SellerCar, now?: number) =>
  !isSold(car) && !eventOf(car, now) && (car.badges ?? []).includes('certified');
