import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { FloatingButtons } from '@/components/buttons/FloatingButtons';
import { FormScroll } from '@/components/fields/FormScroll';
import { endSpaceWith } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { CallUser } from '@/kits/calls/CallUser';
import { PlanGate } from '@/kits/plans/PlanGate';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { UserPage } from '@/shell/UserPage';
import { carTitle } from '@/utils/format';

import { itemFor, leadKind, type LeadKind } from '../leads/leadKinds';
import { AddedOn } from '../leads/LeadHead';
import type { Lead } from '../leads/records';
import { BuyerInfo } from './BuyerInfo';
import { History } from './History';
import { LeadCar } from './LeadCar';
import { LeadRating } from './LeadRating';
import { NoteDialog } from './NoteDialog';
import { useLead } from './useLead';

/** Somebody who is interested in a car, for whoever works on winning them. */
export const LeadDetails = ({ route: { params } }: ScreenProps<'LeadDetails'>) => (
  <UserPage>{(user) => <LeadPage user={user} id={params.id} kind={leadKind(params.type)} />}</UserPage>
);

interface LeadPageProps {
  user: UserAccount;
  id: string;
  kind: LeadKind;
}

function LeadPage({ user, id, kind }: LeadPageProps) {
  const { query, ...work } = useLead(id);
  return (
    <Page title={carTitle(query.data?.car?.attributes)} from="Back" showNotifications={false} scrolls={false}>
      <Loaded query={query} failed="Couldn't get lead">
        {(lead) => {
          const open = <OpenLead user={user} id={id} kind={kind} lead={lead} {...work} />;
          // A dealer's own plan counts, also once the car is gone or sold.
          const car = user.role === 'dealer' ? undefined : lead.car;
          if (!car && user.role !== 'dealer') return open;
          return (
            <PlanGate item={itemFor(user.role, kind)} car={car}>
              {open}
            </PlanGate>
          );
        }}
      </Loaded>
    </Page>
  );
}

type OpenLeadProps = LeadPageProps & { lead: Lead } & Omit<ReturnType<typeof useLead>, 'query'>;

function OpenLead({ user, id, kind, lead, rate, addNote }: OpenLeadProps) {
  const [writing, setWriting] = useState(false);
  const { car, buyer, seller } = lead;
  const isAgent = user.role === 'sales_field';
  const buttons: ComponentProps<typeof FloatingButtons>['buttons'] = [
    { icon: 'add', label: 'Add Note', onPress: () => setWriting(true) },
  ];
  return (
    <>
      <FormScroll contentContainerStyle={[styles.content, { paddingBottom: endSpaceWith(isAgent ? 2 : 1) }]}>
        <View style={styles.head}>
          <AddedOn date={lead.date} />
          <LeadRating status={lead.status} rate={rate} />
        </View>
        {car && <LeadCar car={car} />}
        <BuyerInfo buyer={buyer} role={user.role} />
        <History role={user.role} lead={lead} kind={kind} />
      </FormScroll>
      {isAgent ? (
        <CallUser
          agent={user}
          subject={{ type: 'directDeal', id }}
          buyer={buyer}
          seller={seller}
          onCall={() => void logEvent('sales_calling_lead_buyer', ScreenNames.LEAD_DEAILS)}
          otherButtons={buttons}
        />
      ) : (
        <FloatingButtons buttons={buttons} />
      )}
      <NoteDialog open={writing} onClose={() => setWriting(false)} add={addNote} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
});
