import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { AuctionEventDetails, UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { EventsCard } from '@/kits/auction/events/EventsCard';
import { getEvent } from '@/kits/auction/events/getEvents';
import { payEventEntry } from '@/kits/auction/events/payEventEntry';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { askSignIn } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { useFlip } from '@/store/useFlip';
import { isSignedOut } from '@/store/user';
import { Colors, Fonts } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { mustPayEntry } from './mustPayEntry';

/** One auction event with its cars; sellers come here to see their own cars in it. */
export function EventDetails({ route }: ScreenProps<'EventDetails'>) {
  const { id, type, dealerId } = route.params;
  const user = useStore((state) => state.user.user);
  const isSellers = type === 'seller';
  const sellerId = isSellers || dealerId ? (dealerId ?? user?.userId) : undefined;
  const badgeInfo = useBadgeInfo();
  const event = useQuery({
    queryKey: ['event', id, sellerId],
    queryFn: async ({ client, queryKey }) => {
      // It counts as a visit once.
      const isVisit = client.getQueryData(queryKey) === undefined;
      return getEvent(id, { type: isVisit ? 'views' : undefined, sellerId });
    },
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(event.refetch);
  useFlip(
    ({ ui }) => ui.closePhonepayPopup,
    () => void event.refetch(),
  );

  return (
    <Page title="Event Details" showNotifications={false} scrolls={false}>
      <Loaded query={event}>
        {({ cars = [], ...record }) => (
          <RowList
            data={cars}
            keyExtractor={({ _id }) => _id}
            contentContainerStyle={styles.content}
            refreshControl={<PullToRefresh onRefresh={event.refetch} />}
            ListHeaderComponent={
              <View style={styles.header}>
                <EventsCard
                  event={{ _source: { ...record, cars: cars.map(({ _id }) => _id) } }}
                  type="details"
                />
                <JoinArea eventId={id} event={record} user={user} isSellers={isSellers} />
                {isSellers && cars.length > 0 && (
                  <Text role="heading" style={styles.heading}>
                    My Listings In Event
                  </Text>
                )}
              </View>
            }
            ListEmptyComponent={<Notice empty text="No Cars" />}
            renderItem={({ item }) => (
              <CarCard item={item} carID={item._id} cardType="auction" showsBid {...badgeInfo.chips} />
            )}
          />
        )}
      </Loaded>
      <BadgeInfoSheet {...badgeInfo.sheet} type="browse" />
    </Page>
  );
}

interface JoinAreaProps {
  eventId: string;
  event: Omit<AuctionEventDetails, 'cars'>;
  user: UserAccount | null;
  /** Sellers look after their cars, and join nothing. */
  isSellers: boolean;
}

function JoinArea({ eventId, event, user, isSellers }: JoinAreaProps) {
  const signedOut = useStore(isSignedOut);
  const payment = useAction(
    () => payEventEntry(eventId, event.endDate),
    (error) => errorToast(errorText(error, 'error', SOMETHING_WENT_WRONG)),
  );
  if (signedOut) {
    return (
      <View style={styles.join}>
        <Text style={styles.text}>To participate in an event and see cars,You should be logged in.</Text>
        <UIButton text="Login" containerStyle={styles.login} onPress={askSignIn} />
      </View>
    );
  }
  if (isSellers || !mustPayEntry(event, user?.email)) return null;
  return (
    <View style={styles.join}>
      <Text style={styles.text}>To participate in an event you need to pay entry amount.</Text>
      <UIButton
        text={`Pay ${formatCurrency(event.entryAmount)}`}
        type="secondary"
        loading={payment.busy}
        onPress={() => payment.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingTop: 12, paddingBottom: END_SPACE },
  header: { alignSelf: 'stretch', alignItems: 'center', gap: 16 },
  join: { alignSelf: 'stretch', alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, textAlign: 'center', color: Colors.darkText },
  login: { width: 140 },
  heading: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.labelColor },
});
