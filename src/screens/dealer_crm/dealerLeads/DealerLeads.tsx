import type { ScreenProps } from '@/shell/routeParams';

import { leadKind } from '../leads/leadKinds';
import { LeadList } from './LeadList';

export const DealerLeads = ({ route: { params } }: ScreenProps<'DealerLeads'>) => (
  <LeadList title="Leads" kind={leadKind(params.leadType)} sellerId={params.dealerId} visit={params} />
);

export const DealerLeadsWhatsapp = ({ route }: ScreenProps<'DealerLeadsWhatsapp'>) => (
  <LeadList title="Leads" kind="whatsapp" sellerId={route.params.userId} asDealer />
);

/** Those to call again. */
export const DealerLeadsFollowUp = ({ route }: ScreenProps<'DealerLeadsFollowUp'>) => (
  <LeadList title="Follow Up" kind="follow" sellerId={route.params.userId} asDealer />
);
