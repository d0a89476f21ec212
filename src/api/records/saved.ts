import { label, oneOf, record, text, type Found } from '../fields';
import { listing } from './car';

/** A saved car or service; wishlist and cart entries have the same fields. */
export const savedEntry = record(
  {
    id: text,
    date: label,
    itemId: text,
    itemType: oneOf('car', 'service'),
    user_email: text,
    carId: text,
    image: text,
    /** Absent once the car or service is gone. */
    item: record({ ...listing, name: text }),
  },
  'id',
  'itemId',
  'itemType',
);
export interface WishlistEntry extends Found<typeof savedEntry> {}
