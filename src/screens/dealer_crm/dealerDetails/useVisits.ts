import { useQuery, useQueryClient } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { flag, listOf, moment, record, text, type Found } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { MediaItem } from '@/api/records';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';

import { countOf } from '../leads/sendNote';

const picture = record({ url: text }, 'url');
const visit = record({ date: moment, note: text, images: listOf(picture) });
export type Visit = Found<typeof visit>;

const visits = record(
  { visited: (value) => flag(value) ?? false, notes: (value) => listOf(visit)(value) ?? [] },
  'visited',
  'notes',
);
type Visits = Found<typeof visits>;

interface NewVisit {
  visited: boolean;
  note: string;
  images: MediaItem[];
}

/** An agent's visits to one dealer. `log` adds one, and gives the server's word for it. */
export function useVisits(email: string) {
  const client = useQueryClient();
  const queryKey = ['visits', email];
  const read = async () =>
    required(visits(await api.get('sales/assignments', { type: 'dealer', id: email })));
  const query = useQuery({ queryKey, queryFn: read });
  useRefetchOnFocus(query.refetch);

  async function log({ visited, note, images }: NewVisit) {
    const { now, Message = 'Visit saved' } = await sendOnce<{ Message?: string; now?: Visits }, number>(
      ['visit', email, visited, note, images],
      async () => {
        const visit = { images, visited, note, dealer: email, id: email };
        return { Message: text((await api.patch('sales', visit)).Message) };
      },
      // While the log is unread, nothing in it can be told to be new.
      async ({ before = Infinity }) => {
        const now = await read();
        return countOf(note, now.notes) > before ? { now } : undefined;
      },
      { before: () => query.data && countOf(note, query.data.notes) },
    );
    const added = { note, images, date: Date.now() };
    client.setQueryData<Visits>(
      queryKey,
      (held) => now ?? (held && { ...held, visited, notes: [...held.notes, added] }),
    );
    if (!query.data) void query.refetch();
    return Message;
  }
  return { query, log };
}
