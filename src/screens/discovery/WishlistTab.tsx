import { Image } from 'expo-image';
import { FlatList, Text, View, type FlatListProps } from 'react-native';

import type { WishlistEntry } from '@/api/records';
import { NO_RESULTS_IMAGE } from '@/assets';
import { LoadingMark } from '@/components/LoadingMark';

import { WhishListCards } from './WhishListCards';
import { styles } from './WishlistTab.styles';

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
    ListEmptyComponent={loading ? <LoadingMark /> : <NothingSaved />}
  />
);

const NothingSaved = () => (
  <View style={styles.empty}>
    <Image source={NO_RESULTS_IMAGE} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>Sorry, no vehicles were found in wishlist.</Text>
  </View>
);
