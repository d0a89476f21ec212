import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { UserAccount } from '@/api/records';
import { paymentActivity } from '@/api/records/purchase';
import { api } from '@/api/request';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { navigate } from '@/shell/navigation';
import { serverTime } from '@/utils/clock';

import { TransactionRow } from './TransactionRow';

const getActivity = async () =>
  required(
    listOf(paymentActivity)(await api.get('payments/activity', { date: serverTime(), version: 'v2' })),
  );

/** The user's purchases and sales; each leads to its order. */
export function History({ user }: { user: UserAccount }) {
  const activity = useQuery({ queryKey: ['activity', user.userId], queryFn: getActivity });
  useRefetchOnFocus(activity.refetch);

  return (
    <RowList
      data={activity.data}
      keyExtractor={({ orderId }) => orderId}
      renderItem={({ item }) => (
        <TransactionRow
          transaction={item}
          onPress={() => navigate('NewOrder', { orderId: item.orderId, orderDate: item.orderDate })}
        />
      )}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh onRefresh={activity.refetch} />}
      ListEmptyComponent={
        <Loaded query={activity} empty="No History Found">
          {() => null}
        </Loaded>
      }
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: END_SPACE } });
