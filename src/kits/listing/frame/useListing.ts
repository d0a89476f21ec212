import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { required } from '@/api/errors';
import { holdSender } from '@/api/lostAnswer';
import { serviceListing } from '@/api/records/services';
import {
  updateListing,
  withChanges,
  type ListingKind,
  type ListingPart,
  type Sent,
} from '@/api/updateListing';
import { useReadAgain } from '@/store/useReadAgain';

import { carRecord } from '../readCar';
import { asStored } from './asStored';
import type { Given, ListingActions, Listings } from './wizardTabs';

type Stored = Record<string, unknown>;

const readers = {
  car: (stored: unknown) => required(carRecord(stored)),
  service: (stored: unknown) => required(serviceListing(stored)),
};

/**
 * The one record of a listing that all tabs of its wizard share, and the ways to change it. It's kept as `load` has
 * brought it, since what is saved goes back as it came; the tabs get it read.
 */
export function useListing<Kind extends ListingKind>(
  kind: Kind,
  id: string,
  load: (id: string) => Promise<unknown>,
) {
  type Listing = Listings[Kind];
  const client = useQueryClient();
  const read = readers[kind] as (stored: unknown) => Listing;
  const fieldsFor = <Fields extends object>(stored: Stored, fields: Given<Kind, Fields>) =>
    typeof fields === 'function' ? fields(read(stored)) : fields;
  const options = {
    queryKey: ['listing', kind, id],
    queryFn: async () => {
      const stored = await load(id);
      read(stored);
      return stored as Stored;
    },
  };
  const query = useQuery({ ...options, select: read });
  const last = useRef<Promise<unknown>>(Promise.resolve());

  const setListing: ListingActions<Kind>['setListing'] = (changes) =>
    void client.setQueryData<Stored>(
      options.queryKey,
      (held) => held && withChanges(held, fieldsFor(held, changes)),
    );

  /** One after another: the answer to an earlier request would take back what a later one has stored. */
  function inTurn<Result>(request: () => Promise<Result>) {
    const checkSender = holdSender();
    const answered = last.current.then(checkSender).then(request);
    last.current = answered.catch(() => {});
    return answered;
  }

  const readAgain = () =>
    inTurn(async () => void client.setQueryData(options.queryKey, await options.queryFn()));
  useReadAgain(() => {
    readAgain().catch((error: unknown) => console.warn('Reading the listing again:', error));
  });

  async function send(part: ListingPart<Kind>, fields: Given<Kind, Sent<Kind>>) {
    // A long upload may end after the wizard was closed: the listing is then read again.
    const held = await client.ensureQueryData<Stored>(options);
    const sent = fieldsFor(held, fields);
    setListing(await updateListing(kind, id, part, asStored(held, sent)));
    return sent;
  }

  return {
    query,
    setListing,
    readAgain,
    save: (part: ListingPart<Kind>, fields: Given<Kind, Sent<Kind>>) => inTurn(() => send(part, fields)),
    /** For what follows a save: the record that a tab was drawn with is an older one. */
    latest: () => {
      const held = client.getQueryData<Stored>(options.queryKey);
      return held && read(held);
    },
  };
}
