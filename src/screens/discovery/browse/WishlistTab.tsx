import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { END_SPACE_WITH_BUTTON } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { askSignIn } from '@/shell/navigation';
import { useStore } from '@/store';

import { NoCars } from '../results/NoCars';
import { WhishListCards } from '../cards/SavedCarCard';

interface WishlistTabProps {
  header?: ReactElement;
  refresh: () => void;
}

/** What the user has saved. */
export function WishlistTab({ header, refresh }: WishlistTabProps) {
  const { wishlist, loading, failed } = useStore((state) => state.wishlist);
  const signedIn = useStore((state) => state.user.user !== null);
  const unknown = loading || (failed && wishlist.length === 0);
  const saved = { data: unknown ? undefined : wishlist, isError: failed && !loading, refetch: refresh };
  return (
    <FlatList
      data={saved.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WhishListCards item={item} />}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Loaded query={saved} failed="Couldn't Get Wishlist">
          {() => (
            <NoCars text="Sorry, no vehicles were found in wishlist.">
              {!signedIn && <UIButton text="Sign In" containerStyle={styles.signIn} onPress={askSignIn} />}
            </NoCars>
          )}
        </Loaded>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: END_SPACE_WITH_BUTTON },
  signIn: { width: 160 },
});
