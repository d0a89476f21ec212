import { FlatList, type FlatListProps } from 'react-native';

import type { WishlistEntry } from '@/api/records';
import { LoadingMark } from '@/components/LoadingMark';

import { NoCars } from './NoCars';
import { WhishListCards } from './WhishListCards';

interface WishlistTabProps extends Omit<FlatListProps<WishlistEntry>, 'data' | 'renderItem'> {
  list?: WishlistEntry[];
  loading: boolean;
}

/** The saved cars. It scrolls by itself, so what scrolls along with it goes in as the list's own properties. */
export const WishlistTab = ({ list = [], loading, ...scrolling }: WishlistTabProps) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    {...scrolling}
    data={loading ? [] : list}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <WhishListCards item={item} />}
    ListEmptyComponent={
      loading ? <LoadingMark /> : <NoCars text="Sorry, no vehicles were found in wishlist." />
    }
  />
);
