import type { WishlistEntry } from '@/api/records';
import { navigate } from '@/shell/navigation';

import { glimpse } from './openCar';
import { toSearchHit } from './toSearchHit';

/** Opens the page of a saved car or service. */
export function openSaved({ itemId, itemType, item }: WishlistEntry) {
  if (itemType === 'service') return navigate('ServiceDetails', { id: itemId });
  if (item) glimpse(toSearchHit(item, itemId));
  navigate('Car', { carId: itemId });
}
