import type { CarListing } from '@/api/records';
import { logEvent, ScreenNames } from '@/shell/analytics';

/** The car's page has two hearts, whose events differ in their endings. */
export function logHeart(
  action: 'add' | 'remove',
  { carId: itemId, wishlist }: CarListing,
  ending: '' | '_mobile_click' = '',
) {
  const entry = action === 'remove' && wishlist ? { id: wishlist.id, date: wishlist.date } : {};
  const event = action === 'add' ? 'add_wishlist' : 'delete_wishlist';
  logEvent(event + ending, ScreenNames.BUYER_CAR_DETAILS, { ...entry, itemId, itemType: 'car' });
}
