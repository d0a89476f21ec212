/*
 * Shows the saved entries as one scrolling list and decides what stands there when it is empty.
 * The wishlist slice of the store supplies the entries and flags; from these come the query-like
 * object for Loaded and the spinner of the pull gesture. An empty list offers a sign-in to
 * signed-out users and leaves the rest to Loaded.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { askSignIn } from '@/shell/navigation';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';

import { loadWishlist } from './loadWishlist';
import { WhishListCards } from './WhishListCards';

const refresh = () => loadWishlist('asked');
const EMPTY = 'Sorry, no vehicles were found in wishlist.';

/** What the user has saved. */
export function WishlistTab({ header }: { header?: ReactElement }) {
  const { wishlist, loading, busy, failed } = useStore((state) => state.wishlist);
  const signedOut = useStore(isSignedOut);
  // An empty array alone doesn't say that nothing is saved: while loading or after a failure the
  // data becomes undefined instead of []. With 3 entries and a failed renewal this is false, so
  // the 3 stay on view.
  const unknown = wishlist.length === 0 && (loading || failed);
  const saved = { data: unknown ? undefined : wishlist, isError: failed && !loading, refetch: refresh };
  /** Saving and removing have marks of their own. */
  const refreshing = loading && busy.length === 0 && !unknown;
  return (
    <RowList
      data={saved.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WhishListCards item={item} />}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        signedOut ? (
          <Notice empty text={EMPTY} button="Sign In" onPress={askSignIn} />
        ) : (
          <ForUser>
            {() => (
              <Loaded query={saved} failed="Couldn't Get Wishlist" empty={EMPTY}>
                {() => null}
              </Loaded>
            )}
          </ForUser>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE_WITH_BUTTON },
});
