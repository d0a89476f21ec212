import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { updateListing, type ListingKind, type ListingPart } from '@/api/updateListing';
import { useReadAgain } from '@/store/useReadAgain';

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
  const last = useRef<Promise<unknown>>(Promise.resolve());

  const setListing = (fields: Partial<Listing>) =>
    void client.setQueryData<Listing>(options.queryKey, (held) => held && { ...held, ...fields });

  /** One after another: the answer to an earlier request would take back what a later one has stored. */
  function inTurn<Result>(request: () => Promise<Result>) {
    const answered = last.current.then(request);
    last.current = answered.catch(() => {});
    return answered;
  }

  const readAgain = () =>
    inTurn(async () => {
      // The camera's screen adds to the videos without waiting for its turn.
      const { videos, ...now } = await read(id);
      setListing(now as Partial<Listing>);
    });
  useReadAgain(() => {
    readAgain().catch((error: unknown) => console.warn('Reading the listing again:', error));
  });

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
    readAgain,
    save: (part: ListingPart<Kind>, fields: Fields<Kind>) => inTurn(() => send(part, fields)),
    /** For what follows a save: the record that a tab was drawn with is an older one. */
    latest: () => client.getQueryData<Listing>(options.queryKey),
  };
}
