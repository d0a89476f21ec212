import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { requiredList } from '@/api/errors';
import type { PaymentActivity } from '@/api/records';
import { api } from '@/api/request';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';
import { useAction } from '@/utils/useAction';

import { TransactionRow } from './TransactionRow';

const getActivity = async () =>
  requiredList(await api.get<PaymentActivity[]>('payments/activity', { date: Date.now(), version: 'v2' }));

/** The user's purchases and sales; each leads to its order. */
export function History() {
  const navigation = useNavigation();
  const { user, failed } = useStore((state) => state.user);
  const signedOut = useStore(isSignedOut);
  const activity = useQuery({
    queryKey: ['activity', user?.userId],
    queryFn: getActivity,
    // The list needs the sign-in only, not the user's record.
    enabled: user !== null || failed,
  });
  useRefetchOnFocus(activity.refetch);
  const pull = useAction(
    async () => activity.refetch(),
    () => undefined,
  );

  return (
    <RowList
      data={activity.data}
      keyExtractor={({ orderId }) => orderId}
      renderItem={({ item }) => (
        <TransactionRow
          transaction={item}
          onPress={() => {
            const { orderId, orderDate } = item;
            navigation.navigate('NewOrder', { orderId, orderDate });
          }}
        />
      )}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={pull.busy} onRefresh={() => pull.run()} />}
      ListEmptyComponent={
        <Loaded query={activity} signedOut={signedOut} empty="No History Found">
          {() => null}
        </Loaded>
      }
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: END_SPACE } });
