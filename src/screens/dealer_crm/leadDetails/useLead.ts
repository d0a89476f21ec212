import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { sendAgain } from '@/api/lostAnswer';
import { showTaken } from '@/api/queryClient';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';

import type { LeadStatus } from '../leads/leadStatus';
import { lead, type Lead } from '../leads/records';
import { sendNote } from '../leads/sendNote';
import { useStatusChange } from '../leads/useLeads';

const PATH = 'car/direct-deal';
const readLead = async (id: string) => required(lead(await api.get(PATH, { id })));

/** A lead, and how to work on it. Both steps fail with an error. */
export function useLead(id: string) {
  const showStatus = useStatusChange();
  const queryKey = ['lead', id];
  const query = useQuery({
    queryKey,
    queryFn: () => readLead(id),
    meta: { errorToast: "Couldn't get lead" },
  });
  // Others work on it too.
  useRefetchOnFocus(query.refetch);
  const change = (changed: (held: Lead) => Partial<Lead>) =>
    showTaken<Lead>(queryKey, (held) => ({ ...held, ...changed(held) }));

  return {
    query,
    async rate(status: LeadStatus) {
      await sendAgain(() => api.patch(PATH, { status, type: 'dealer' }, { id }));
      await change(() => ({ status }));
      showStatus(id, status);
    },
    async addNote(note: string) {
      const { notes = [] } = query.data ?? {};
      const found = await sendNote({ path: PATH, id, note, notes, read: () => readLead(id) });
      const added = { note, date: Date.now(), type: 'seller' };
      await change((held) => ({ notes: found ?? [...held.notes, added] }));
    },
  };
}
