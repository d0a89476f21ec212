import type { Reader } from '@/api/fields';
import type { CarListing } from '@/api/records';
import { ownEntries } from '@/api/records/car';
import { api } from '@/api/request';

import { store } from './index';

type OwnEntries = Pick<CarListing, 'offer' | 'loan'>;

/** The talk or loan that the user has on a listing, for whoever has asked for one and got no answer. */
export async function begunAfter<Name extends keyof OwnEntries>(
  id: string,
  name: Name,
  /** Where the listing is read. */
  path: 'car' | 'vendor' = 'car',
) {
  const email = store.getState().user.user?.email;
  const reply = await api.get(path, { id, email, fields: 'carId' });
  return (ownEntries[name] as Reader<OwnEntries[Name]>)(reply[name]);
}
