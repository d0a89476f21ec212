import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { AuctionEventHit, UserAccount } from '@/api/records';
import { eventHit } from '@/api/records/bidding';
import { api } from '@/api/request';
import { PillTabs } from '@/components/buttons/PillTabs';
import { UIButton } from '@/components/buttons/UIButton';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { ForUser } from '@/components/states/ForUser';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { RouteParams, ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts, Shadows } from '@/theme';

const tabs = [
  { value: 'live', text: 'Ongoing' },
  { value: 'history', text: 'History' },
] as const;
type Tab = (typeof tabs)[number]['value'];

/** The events in which a seller's cars take part. */
export const Auctions = ({ route }: ScreenProps<'Auctions'>) => (
  <Page title="Auctions" from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <OwnEvents user={user} {...route.params} />}</ForUser>
  </Page>
);

type OwnEventsProps = { user: UserAccount } & NonNullable<RouteParams['Auctions']>;

function OwnEvents({ user, dealerId, dealerEmail }: OwnEventsProps) {
  const [tab, setTab] = useState<Tab>('live');
  const sellerId = dealerId ?? user.userId;
  const lists = { live: useEvents('live', sellerId, tab), history: useEvents('history', sellerId, tab) };
  const change = (chosen: Tab) => {
    setTab(chosen);
    if (lists[chosen].data) void lists[chosen].refetch();
  };
  return (
    <>
      <PillTabs options={tabs} value={tab} onChange={change} style={styles.tabs} />
      <PagedList
        key={tab}
        list={lists[tab]}
        empty="No Events"
        renderRow={({ _id: id, _source }) => (
          <EventRow
            event={_source}
            onView={() => navigate('EventDetails', { type: 'seller', id, dealerId })}
            onCars={() => navigate('Bids', { type: 'auction', eventId: id, dealerId: dealerEmail })}
          />
        )}
      />
    </>
  );
}

/** A list waits until its tab is opened. */
function useEvents(type: Tab, sellerId: string, shown: Tab) {
  return usePagedList({
    key: ['own events', type, sellerId],
    load: async (from, size) => {
      const { list } = await api.get('events', { type, sellerId, from, size });
      return { rows: required(listOf(eventHit)(list)) };
    },
    idOf: ({ _id }) => _id,
    enabled: shown === type,
    errorToast: SOMETHING_WENT_WRONG,
    staleTime: Infinity,
  });
}

interface EventRowProps {
  event: AuctionEventHit['_source'];
  onView: () => void;
  onCars: () => void;
}

const EventRow = ({ event: { name, startDate, locationData }, onView, onCars }: EventRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      {startDate && <Text style={styles.text}>{dayjs(startDate).format('MMM D, YYYY h:mm A')}</Text>}
      <Text style={styles.text}>{[locationData?.city, locationData?.state].filter(Boolean).join(',')}</Text>
    </View>
    <View style={styles.buttons}>
      <UIButton text="View Event" size="small" onPress={onView} />
      <UIButton text="View Cars" type="secondary" size="small" onPress={onCars} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12, backgroundColor: Colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  text: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
  buttons: { width: 116, gap: 8 },
});
