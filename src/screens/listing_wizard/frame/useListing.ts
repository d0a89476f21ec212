import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { updateListing, type ListingKind, type ListingPart } from '@/api/updateListing';

import type { Fields, Listings } from './wizardTabs';

/** The one record of a listing that all tabs of its wizard share, and the ways to change it. */
export function useListing<Kind extends ListingKind>(
  kind: Kind,
  id: string,
  read: (id: string) => Promise<Listings[Kind]>,
) {
  type Listing = Listings[Kind];
  const client = useQueryClient();
  const options = { queryKey: ['listing', kind, id], queryFn: () => read(id) };
  const query = useQuery<Listing>(options);
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());

  const setListing = (fields: Partial<Listing>) =>
    void client.setQueryData<Listing>(options.queryKey, (held) => held && { ...held, ...fields });

  async function send(part: ListingPart<Kind>, fields: Fields<Kind>) {
    // A long upload may end after the wizard was closed: the listing is then read again.
    const held = await client.ensureQueryData<Listing>(options);
    const sent = typeof fields === 'function' ? fields(held) : fields;
    const stored = await updateListing<Kind, Partial<Listing>>(kind, id, part, sent);
    setListing({ ...sent, ...stored });
    return sent;
  }

  return {
    query,
    setListing,
    /** One after another: the answer to an earlier one would take back what a later one has stored. */
    save(part: ListingPart<Kind>, fields: Fields<Kind>) {
      const saved = lastSave.current.then(() => send(part, fields));
      lastSave.current = saved.catch(() => {});
      return saved;
    },
    /** For what follows a save: the record that a tab was drawn with is an older one. */
    latest: () => client.getQueryData<Listing>(options.queryKey),
  };
}
