import { isRefusal } from '@/api/lostAnswer';
import type { CarListing } from '@/api/records';
import { api } from '@/api/request';

import { store } from './index';

type OwnEntries = Pick<CarListing, 'offer' | 'loan'>;

/**
 * The talk or loan that the user has just asked for on a listing, though the answer was lost: the server may have done its
 * part. Any other failure stays one.
 */
export async function begunAfter<Name extends keyof OwnEntries>(
  error: unknown,
  id: string,
  name: Name,
  /** Where the listing is read. */
  path: 'car' | 'vendor' = 'car',
) {
  if (isRefusal(error)) throw error;
  const email = store.getState().user.user?.email;
  const entry = (await api.get<OwnEntries>(path, { id, email, fields: 'carId' }))[name];
  if (!entry) throw error;
  return entry;
}
