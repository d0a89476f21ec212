import { Pressable, Text, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { openInTab } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { updateFilterReq, updateSearchTermReq } from '@/store/search';
import { capitalize } from '@/utils/format';

import { styles } from './Brands.styles';

// prettier-ignore
const makes = [
  'Maruti', 'Hyundai', 'Tata', 'Kia',
  'BMW', 'Toyota', 'Audi', 'Honda',
  'Ford', 'Skoda', 'Volkswagen', 'Nissan',
];

export function Brands() {
  const filters = useStore((state) => state.search.filters);
  const dispatch = useStoreDispatch();
  const open = (make: string) => {
    // A plan that was looked at before would hide most cars of the make.
    dispatch(updateFilterReq({ ...filters, badges: '' }));
    const showCars = () => openInTab('Browse', 'Browse', { homeMake: make });
    dispatch(updateSearchTermReq(capitalize(make), showCars));
    logEvent(`home_${make.toLowerCase()}_brand_mobile_click`, ScreenNames.HOME_BRANDS, { brand: make });
  };
  return (
    <View style={styles.makes}>
      {makes.map((make) => (
        <Pressable
          key={make}
          role="button"
          aria-label={make}
          style={({ pressed }) => [styles.make, pressed && styles.pressed]}
          onPress={() => open(make)}
        >
          <Image
            source={`${S3_URL}carmakes/${make.toLowerCase()}.png`}
            style={styles.logo}
            contentFit="contain"
            priority="low"
            transition={200}
          />
          <Text style={styles.name}>{make}</Text>
        </Pressable>
      ))}
    </View>
  );
}
