import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { openCarList } from '@/shell/openCarList';
import { Colors } from '@/theme';
import { capitalize } from '@/utils/format';

import { block, tileLabel } from './sections.styles';

// prettier-ignore
const makes = [
  'Maruti', 'Hyundai', 'Tata', 'Kia',
  'BMW', 'Toyota', 'Audi', 'Honda',
  'Ford', 'Skoda', 'Volkswagen', 'Nissan',
];

export function Brands() {
  const open = (make: string) => {
    openCarList({ term: capitalize(make) });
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

const styles = StyleSheet.create({
  makes: { ...block, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  make: {
    width: '25%',
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGray,
  },
  pressed: { backgroundColor: Colors.homeBackground },
  logo: { width: 65, height: 65 },
  name: tileLabel,
});
