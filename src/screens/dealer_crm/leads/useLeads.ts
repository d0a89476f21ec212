import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { useRowChange } from '@/components/lists/useRowChange';

import { useFilteredList } from '../filter/useFilteredList';
import type { LeadKind } from './leadKinds';
import type { LeadStatus } from './leadStatus';
import { leadHit, type LeadHit } from './records';

const idOf = ({ _source }: LeadHit) => _source.id;

interface LeadsOf {
  sellerId: string;
  kind: LeadKind;
  role: Extract<UserAccount['role'], 'dealer' | 'user'>;
}

/** The leads of one kind on a seller's cars. */
export function useLeads({ sellerId, kind, role }: LeadsOf) {
  return useFilteredList<LeadHit, LeadStatus>({
    key: ['leads', sellerId, kind],
    load: async (from, size, { status = '', ...days }) => {
      const wanted =
        kind === 'follow' ? { type: 'follow' } : { leadType: kind, type: 'list', status, ...days };
      const { list, count } = await api.post('reports/directDeal/search', {
        size,
        from,
        sellerId,
        role,
        ...wanted,
      });
      return { rows: required(listOf(leadHit)(list ?? [])), total: number(count) };
    },
    idOf,
  });
}

/** Shows a lead's new status in every list that holds it. */
export function useStatusChange() {
  const changeRow = useRowChange<LeadHit>(['leads'], idOf);
  return (id: string, status: LeadStatus) =>
    changeRow(id, (row) => ({ ...row, _source: { ...row._source, status } }));
}
