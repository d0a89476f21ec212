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

/** Where an answer got lost, one more than before tells that the note has been taken. */
export const countOf = (note: string, notes: { note?: string }[]) =>
  notes.filter((other) => other.note === note).length;

/** A note whose answer got lost isn't written a second time. Gives all notes where they had to be read for this. */
export const sendNote = ({ path, id, note, notes, read }: NewNote) =>
  sendOnce<LeadNote[] | null, number>(
    [path, id, note],
    () => api.patch(path, { note }, { id }).then(() => null),
    async ({ before = Infinity }) => {
      const now = (await read()).notes;
      return countOf(note, now) > before ? now : undefined;
    },
    { before: () => countOf(note, notes) },
  );
