import type { CarListing } from '@/api/records';
import { api } from '@/api/request';

import { store } from './index';

type OwnEntries = Pick<CarListing, 'offer' | 'loan'>;

/** The talk or loan that the user has on a listing, for whoever has asked for one and got no answer. */
export async function begunOn<Name extends keyof OwnEntries>(
  id: string,
  name: Name,
  /** Where the listing is read. */
  path: 'car' | 'vendor' = 'car',
) {
  const email = store.getState().user.user?.email;
  return (await api.get<OwnEntries>(path, { id, email, fields: 'carId' }))[name];
}
