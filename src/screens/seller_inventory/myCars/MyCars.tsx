import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarListing, UserAccount } from '@/api/records';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { ConfirmSheet } from '@/components/overlays/ConfirmSheet';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { Header } from '@/components/page/Header';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { UILoader } from '@/components/states/UILoader';
import { orderOf } from '@/kits/orders/purchase/buyOnce';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { deleteSellerCarRequest, getSellerCarsRequest } from '@/store/seller';
import { Colors } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { CarItem } from './CarItem';
import { CarListEmpty } from './CarListEmpty';

/** The older list of the seller's cars. */
export function MyCars() {
  useRegisterScreen(ScreenNames.SELL_MY_CARS);
  return (
    <View style={styles.page}>
      <Header title="My Cars" />
      <ForUser>{(user) => <CarList user={user} />}</ForUser>
    </View>
  );
}

function CarList({ user: { userId } }: { user: UserAccount }) {
  const { cars, loading, error } = useStore((state) => state.seller);
  const dispatch = useStoreDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const [toDelete, setToDelete] = useState<CarListing>();
  const [deleting, setDeleting] = useState(false);
  const sheet = useRef<SheetHandle>(null);

  useEffect(() => {
    dispatch(getSellerCarsRequest(userId));
    logEvent('get_my_cars', ScreenNames.SELL_MY_CARS);
  }, [dispatch, userId]);

  const refresh = () => {
    setRefreshing(true);
    dispatch(getSellerCarsRequest(userId, () => setRefreshing(false)));
    logEvent('on_refresh', ScreenNames.SELL_MY_CARS);
  };
  const remove = () => {
    if (!toDelete || deleting) return;
    setDeleting(true);
    dispatch(
      deleteSellerCarRequest(toDelete.carId, () => {
        setDeleting(false);
        sheet.current?.dismiss();
      }),
    );
  };

  const showOrder = useAction(
    orderOf,
    () => errorToast(SOMETHING_WENT_WRONG),
    (order) => (order ? navigate('NewOrder', order) : errorToast('Order not found')),
  );

  if (loading && !refreshing) {
    return (
      <View style={styles.list}>
        <UILoader />
      </View>
    );
  }
  return (
    <>
      <RowList
        data={cars}
        keyExtractor={({ carId }) => carId}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
        ListEmptyComponent={
          <Loaded query={{ data: cars, isError: Boolean(error), refetch: refresh }} failed={error}>
            {() => <CarListEmpty text="Oops! Car List Is Empty" />}
          </Loaded>
        }
        renderItem={({ item }) => (
          <CarItem
            item={item}
            showOptions
            deleteItem={() => {
              setToDelete(item);
              sheet.current?.present();
            }}
            showOffer={() => navigate('OffersTab', { item })}
            showOrder={() => showOrder.run(item.carId)}
          />
        )}
      />
      <ConfirmSheet
        ref={sheet}
        question="Delete this car?"
        yes="Delete"
        no="Cancel"
        busy={deleting}
        onYes={remove}
        onNo={() => sheet.current?.dismiss()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 100 },
});
