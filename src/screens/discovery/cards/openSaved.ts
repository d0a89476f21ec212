import type { WishlistEntry } from '@/api/records';
import { navigate } from '@/shell/navigation';

/** Opens the page of a saved car or service. */
export function openSaved({ itemId, itemType }: WishlistEntry) {
  if (itemType === 'car') navigate('Car', { carId: itemId });
  else navigate('ServiceDetails', { id: itemId });
}
