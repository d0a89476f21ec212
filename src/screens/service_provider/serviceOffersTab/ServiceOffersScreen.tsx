import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text } from 'react-native';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { SellerOffer, UserAccount } from '@/api/records';
import { sellerOffer } from '@/api/records/offers';
import { api } from '@/api/request';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { meetingState } from '@/kits/chat/lists/meeting';
import { ThreadRow } from '@/kits/chat/lists/ThreadRow';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';
import { scheduledClock } from '@/utils/schedule';

/** All who have written to the provider about one listing. */
export const ServiceOffersScreen = ({ route }: ScreenProps<'ServiceOffersTab'>) => {
  const { id, name } = route.params.item;
  return (
    <Page title={name} from="Services" showNotifications={false} scrolls={false}>
      <ForUser>{(user) => <Chats user={user} serviceId={id} />}</ForUser>
    </Page>
  );
};

function Chats({ user, serviceId }: { user: UserAccount; serviceId: string }) {
  const chats = useQuery({
    queryKey: ['chats about a service', serviceId, user.userId],
    queryFn: async () => {
      const { Item } = await api.get('servicesoffer/seller', { serviceId });
      return required(listOf(sellerOffer)(Item ?? []));
    },
    meta: { errorToast: 'Somethign went wrong' },
  });
  useRefetchOnFocus(chats.refetch);
  return (
    <RowList
      data={chats.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ChatRow chat={item} />}
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh onRefresh={chats.refetch} />}
      ListHeaderComponent={
        <Text role="heading" style={styles.heading}>
          All Service Chats
        </Text>
      }
      ListEmptyComponent={
        <Loaded query={chats} empty="No Chats">
          {() => null}
        </Loaded>
      }
    />
  );
}

function ChatRow({ chat }: { chat: SellerOffer }) {
  const { id, buyerSchedule } = chat;
  const meeting = meetingState(chat);
  return (
    <ThreadRow person={chat} onOpen={() => navigate('ServiceChat', { id, userType: 'Seller' })}>
      {meeting === 'asked' && <Text style={styles.small}>Change Time Requests</Text>}
      {(meeting === 'agreed' || meeting === 'over') && (
        <Text style={[styles.tag, styles.agreed]}>
          Appointment Scheduled
          {buyerSchedule && `\n${buyerSchedule.date} ${scheduledClock(buyerSchedule.time)}`}
        </Text>
      )}
      {meeting === 'over' && <Text style={[styles.tag, styles.over]}>Meeting Completed</Text>}
    </ThreadRow>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, padding: 16, color: Colors.labelColor },
  small: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
  tag: {
    ...Fonts.fontSemiBold,
    fontSize: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
  },
  agreed: { backgroundColor: Colors.blue },
  over: { backgroundColor: Colors.gray },
});
