import { startTransition, useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { HOME_HEADER } from '@/assets';
import { Image } from '@/components/media/Image';
import { END_SPACE } from '@/components/page/floating';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { Promotions } from '@/kits/cars/promotions/Promotions';
import { RecentlyViewed } from '@/kits/cars/RecentlyViewed';
import { openInTab } from '@/shell/navigation';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { Colors } from '@/theme';

import { Brands } from './Brands';
import { HomeBanners } from './HomeBanners';
import { QuickServices } from './QuickServices';
import { Reviews } from './Reviews';

/**
 * Most go on to the cars, whose screen a browser fetches while they look around here. If that fails, opening it tries
 * again. A phone has it already, and would only run its code too early.
 */
function fetchBrowse() {
  if (Platform.OS === 'web') import('../browse/Browse').catch(() => undefined);
}

export function Home() {
  const badgeInfo = useBadgeInfo();
  const [whole, setWhole] = useState(false);
  // The page shows sooner when what lies below the shortcuts follows.
  useEffect(() => startTransition(() => setWhole(true)), []);
  useEffect(fetchBrowse, []);
  return (
    <>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.top}>
          <Image source={HOME_HEADER} style={styles.picture} contentFit="cover" />
          <SearchAndDrawerHeader
            showSearch
            fromHome
            onPress={() => openInTab('Browse', 'Browse', { toSearch: true })}
          />
        </View>
        <QuickServices />
        {whole && (
          <>
            <Promotions />
            <RecentlyViewed type="home" {...badgeInfo.chips} />
            <HomeBanners />
            <Brands />
            <Reviews />
          </>
        )}
      </ScrollView>
      <BadgeInfoSheet {...badgeInfo.sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 20, paddingBottom: END_SPACE },
  top: { height: 200 },
  picture: { ...StyleSheet.absoluteFill },
});
