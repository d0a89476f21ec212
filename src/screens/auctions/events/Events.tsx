import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { EventsCard } from '@/kits/auction/events/EventsCard';
import { getEvents } from '@/kits/auction/events/getEvents';
import { openCarList } from '@/shell/openCarList';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';

/** The auction events that the user may take part in. */
export function Events({ navigation }: ScreenProps<'Events'>) {
  const role = useStore((state) => state.user.user?.role);
  const events = useQuery({
    queryKey: ['events', role],
    queryFn: () => getEvents({ visible: true }),
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(events.refetch);
  return (
    <Page title="Auction Events" from="Back" showNotifications={false} scrolls={false}>
      <RowList
        data={events.data}
        keyExtractor={({ _id }) => _id}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={events.refetch} />}
        renderItem={({ item, index }) => <EventsCard event={item} index={index} navigation={navigation} />}
        ListEmptyComponent={<Loaded query={events}>{() => <NoEvents />}</Loaded>}
      />
    </Page>
  );
}

const NoEvents = () => (
  <Notice
    empty
    text="No auction events at this moment meanwhile you can bids on cars"
    button="See Auction Cars"
    onPress={() => openCarList({ bids: true })}
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 12, paddingBottom: END_SPACE },
});
