import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { openInTab } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';
import { Colors } from '@/theme';

const banners = [
  { name: 'buy', label: 'Buy a car', open: () => openCarList() },
  { name: 'sell', label: 'Sell your car', open: () => openInTab('Sell', 'Sell') },
  { name: 'service', label: 'Services for your car', open: () => openInTab('Services', 'Services') },
];

export function HomeBanners() {
  const width = useWindowDimensions().width / 1.4;
  return (
    <ScrollView
      horizontal
      pagingEnabled
      snapToInterval={width + MARGIN}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {banners.map(({ name, label, open }) => (
        <Pressable
          key={name}
          role="button"
          aria-label={label}
          style={[styles.banner, { width }]}
          onPress={() => {
            open();
            logEvent(`home_banner_${name}_mobile_click`, ScreenNames.HOME_BANNERS, { banner: name });
          }}
        >
          <Image
            source={`${S3_URL}assets/homepage/banners/${name}.png`}
            style={styles.picture}
            contentFit="contain"
            priority="low"
            transition={200}
          />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const MARGIN = 11;

const styles = StyleSheet.create({
  row: { paddingRight: MARGIN },
  banner: {
    aspectRatio: 834 / 480, // as the pictures
    marginLeft: MARGIN,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple,
  },
  picture: { flex: 1 },
});
