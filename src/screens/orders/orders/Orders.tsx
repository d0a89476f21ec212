import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderSummary } from '@/api/records';
import { NO_ORDERS } from '@/assets';
import { PillTabs } from '@/components/buttons/PillTabs';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Header } from '@/components/page/Header';
import { Loaded } from '@/components/states/Loaded';
import { UILoader } from '@/components/states/UILoader';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { NothingYet } from '@/shell/NothingYet';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore, useStoreDispatch } from '@/store';
import { getUserOrdersRequest, getUserServiceOrdersRequest } from '@/store/orders';
import { Colors } from '@/theme';

import { OrderRow } from './OrderRow';

const tabs = {
  cars: { text: 'Cars', list: 'orders', request: getUserOrdersRequest },
  services: { text: 'Services', list: 'serviceOrders', request: getUserServiceOrdersRequest },
} as const;
type Tab = keyof typeof tabs;
const options = (Object.keys(tabs) as Tab[]).map((value) => ({ value, text: tabs[value].text }));

const log = () => logEvent('get_orders', ScreenNames.BUYER_ORDER_LIST);

/** All that the user has bought or sold, cars and services. */
export function Orders({ navigation }: ScreenProps<'Orders'>) {
  const [tab, setTab] = useState<Tab>('cars');
  const { list, request } = tabs[tab];
  const { rows, loading, failed } = useStore((state) => state.orders[list]);
  const dispatch = useStoreDispatch();

  useRegisterScreen(ScreenNames.BUYER_ORDER_LIST);
  useEffect(() => {
    log();
    for (const { request: ask } of Object.values(tabs)) dispatch(ask());
  }, [dispatch]);
  const renew = () => Object.values(tabs).forEach(({ request: ask }) => dispatch(ask(true)));
  useRefetchOnFocus(renew);

  const refresh = () => {
    dispatch(request());
    log();
  };
  const open = ({ orderId, date }: OrderSummary) =>
    tab === 'cars'
      ? navigation.navigate('NewOrder', { orderId, orderDate: date })
      : navigation.navigate('ServiceOrder', { orderId, date });

  return (
    <View style={styles.page}>
      <Header title="Orders" />
      <PillTabs options={options} value={tab} onChange={setTab} style={styles.tabs} />
      <SwipeTabs options={options} value={tab} onChange={setTab}>
        <RowList
          key={tab}
          data={rows}
          keyExtractor={({ orderId }) => orderId}
          renderItem={({ item }) => <OrderRow order={item} onPress={() => open(item)} />}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh turnsFor={2000} onRefresh={refresh} />}
          ListEmptyComponent={
            <Loaded query={{ data: rows, isError: failed, refetch: refresh }} failed="Couldn't get orders">
              {() => (
                <NothingYet
                  picture={NO_ORDERS}
                  title="Your Orders Is Empty"
                  text={`Looks Like you haven't bought\nor sell any ${tab} yet`}
                />
              )}
            </Loaded>
          }
        />
        {loading && <UILoader />}
      </SwipeTabs>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  tabs: { marginHorizontal: 12, marginTop: 12 },
  list: { flexGrow: 1, paddingBottom: END_SPACE },
});
