import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WishlistEntry } from '@/api/records';
import { WISHLIST_EMPTY_ICON } from '@/assets';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { ConfirmSheet } from '@/components/overlays/ConfirmSheet';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { END_SPACE } from '@/components/page/floating';
import { Header } from '@/components/page/Header';
import { Failed } from '@/components/states/Failed';
import { UILoader } from '@/components/states/UILoader';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { NothingYet } from '@/shell/NothingYet';
import { useStore, useStoreDispatch } from '@/store';
import { useSaved } from '@/store/useSaved';
import { getWishlistRequest } from '@/store/wishlist';
import { Colors } from '@/theme';

import { SavedItemRow } from './SavedItemRow';

const log = (event: string, extra?: Record<string, unknown>) =>
  logEvent(event, ScreenNames.BUYER_WISHLIST, extra);

/** All that the user has saved, cars and services. */
export function Wishlist() {
  const { wishlist, loading, failed } = useStore((state) => state.wishlist);
  const dispatch = useStoreDispatch();
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<WishlistEntry>();
  const removal = useSaved(chosen?.itemId ?? '', { itemType: chosen?.itemType, mark: chosen });

  useRegisterScreen(ScreenNames.BUYER_WISHLIST);
  useEffect(() => {
    log('get_wishlist');
    dispatch(getWishlistRequest());
  }, [dispatch]);
  useRefetchOnFocus(() => dispatch(getWishlistRequest('quiet')));

  const refresh = () => {
    log('refresh_wishlist');
    dispatch(getWishlistRequest());
  };
  const askToRemove = (entry: WishlistEntry) => {
    setChosen(entry);
    sheet.current?.present();
  };
  const close = () => sheet.current?.dismiss();
  const remove = () =>
    removal.toggle(() => {
      close();
      if (chosen) {
        const { id, date, itemId, itemType } = chosen;
        log('delete_cart', { id, date, itemId, itemType });
      }
    });

  return (
    <View style={styles.page}>
      <Header title={failed && wishlist.length === 0 ? 'Wishlist' : `Wishlist (${wishlist.length})`} />
      <View style={styles.body}>
        <RowList
          data={wishlist}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <SavedItemRow entry={item} onRemove={() => askToRemove(item)} />}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh turnsFor={3000} onRefresh={refresh} />}
          ListEmptyComponent={
            failed ? (
              <Failed text="Couldn't Get Wishlist" onRetry={refresh} />
            ) : loading ? null : (
              <NothingYet
                picture={WISHLIST_EMPTY_ICON}
                title="Your Wishlist Is Empty"
                text={"Looks Like you haven't added\nAnything to your wishlist yet"}
              />
            )
          }
        />
        {loading && <UILoader />}
      </View>
      <ConfirmSheet
        ref={sheet}
        question="Are you sure want to delete?"
        yes="Delete"
        no="Cancel"
        busy={removal.busy}
        onYes={remove}
        onNo={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  body: { flex: 1 },
  list: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: END_SPACE },
});
