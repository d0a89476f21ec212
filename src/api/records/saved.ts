import type { CarListing } from './car';
import type { Figure } from './common';

/** A saved item's mark on a search hit or on the open car. */
export interface SavedMark {
  itemId?: string;
  id: string;
  date: Figure;
  email?: string;
}

/** A saved car or service; wishlist and cart entries have the same fields. */
export interface WishlistEntry {
  id: string;
  date: Figure;
  itemId: string;
  itemType: 'car' | 'service';
  user_email?: string;
  carId?: string;
  image?: string;
  /** Absent once the car or service is gone. */
  item?: Partial<CarListing> & { name?: string };
}
