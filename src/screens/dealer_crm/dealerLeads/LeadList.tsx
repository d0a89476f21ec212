import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { UserAccount } from '@/api/records';
import { FloatingButtons } from '@/components/buttons/FloatingButtons';
import { PagedList } from '@/components/lists/PagedList';
import { endSpaceWith } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { usePdf } from '@/kits/documents/usePdf';
import { Page } from '@/shell/Page';
import { Colors, Texts } from '@/theme';

import { FilterSheet } from '../filter/FilterSheet';
import { LeadCard } from '../leads/LeadCard';
import type { LeadKind } from '../leads/leadKinds';
import { ratings } from '../leads/leadStatus';
import { useLeads } from '../leads/useLeads';
import { AddLead } from './AddLead';

interface LeadListProps {
  title: string;
  kind: LeadKind;
  /** Whose leads a sales agent works on; without it, the user's own. */
  sellerId?: string;
  /** Private sellers have here what dealers have. */
  asDealer?: boolean;
  /** Another record means that the user was sent here anew, as by the notification of a new lead. */
  visit?: object;
}

export const LeadList = ({ title, ...leads }: LeadListProps) => (
  <Page title={title} from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <Leads user={user} {...leads} />}</ForUser>
  </Page>
);

type LeadsProps = Omit<LeadListProps, 'title'> & { user: UserAccount };

function Leads({ user, kind, asDealer = false, visit, ...props }: LeadsProps) {
  const sellerId = props.sellerId ?? user.userId;
  const role = user.role === 'user' && !asDealer ? 'user' : 'dealer';
  const { list, filter, inForce } = useLeads({ sellerId, kind, role });
  const lastVisit = useRef(visit);
  const readAgain = useEffectEvent(() => void list.refetch());
  useEffect(() => {
    if (lastVisit.current !== visit) readAgain();
    lastVisit.current = visit;
  }, [visit]);
  const [adding, setAdding] = useState(false);
  const pdf = usePdf("Couldn't download pdf");
  const { status = '', ...days } = inForce;
  const download = () =>
    pdf.run({
      path: 'car/direct-deal/pdf',
      query: { sellerId, leadType: kind, status, ...days },
      name: `leads${Date.now()}`,
    });

  const hasTools = role === 'dealer' && kind !== 'follow';
  return (
    <>
      <PagedList
        list={list}
        empty="No Lead Found"
        initialNumToRender={5}
        contentContainerStyle={hasTools && styles.aboveTools}
        ListHeaderComponent={kind === 'follow' ? null : <Count total={list.total} />}
        renderRow={(lead) => <LeadCard item={lead} type={kind} />}
      />
      {hasTools && (
        <>
          <FloatingButtons
            buttons={[
              { icon: 'download', label: 'Export', loading: pdf.busy, onPress: download },
              { icon: 'filter', label: 'Filters', loading: list.loading, onPress: filter.open },
              { icon: 'add', label: 'Add Lead', onPress: () => setAdding(true) },
            ]}
          />
          <FilterSheet filter={filter} statuses={ratings} />
          <AddLead
            sellerId={sellerId}
            open={adding}
            onClose={() => setAdding(false)}
            onAdded={list.refetch}
          />
        </>
      )}
    </>
  );
}

const Count = ({ total }: { total?: number }) =>
  total !== undefined && <Text style={styles.count}>Number Of Leads: {total}</Text>;

const styles = StyleSheet.create({
  count: { ...Texts.label, marginTop: 12, marginHorizontal: 16, color: Colors.darkText },
  aboveTools: { paddingBottom: endSpaceWith(3) },
});
