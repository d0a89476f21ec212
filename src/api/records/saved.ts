import type { CarListing } from './car';

/** A saved item's mark on a search hit or on the open car. */
export interface SavedMark {
  itemId?: string;
  id: string;
  date: number;
  email?: string;
}

/** A saved car or service; wishlist and cart entries have the same fields. */
export interface WishlistEntry {
  id: string;
  date: number;
  itemId: string;
  itemType: 'car' | 'service';
  user_email?: string;
  carId?: string;
  image?: string;
  /** Absent once the car or service is gone. */
  item?: Partial<CarListing> & { name?: string };
}
