import { sendOnce } from '@/api/lostAnswer';
import { api } from '@/api/request';

import type { LeadNote } from './records';

interface NewNote {
  /** Of the calls about the record that it belongs to. */
  path: string;
  id: string;
  note: string;
  /** Those that are there already. */
  notes: LeadNote[];
  read: () => Promise<{ notes: LeadNote[] }>;
}

/** A note whose answer got lost isn't written a second time. */
export const sendNote = ({ path, id, note, notes, read }: NewNote) =>
  sendOnce<unknown>(
    () => api.patch(path, { note }, { id }),
    async () => {
      const now = (await read()).notes;
      return now.length > notes.length && now.at(-1)?.note === note ? now : undefined;
    },
  );
