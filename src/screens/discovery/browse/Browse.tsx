import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { getEvents } from '@/kits/auction/events/getEvents';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { useCurrentLocation } from '@/platform/position';
import { ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { Colors } from '@/theme';

import { MapButton } from '../results/MapButton';
import { startCarSearch } from '../results/useCarSearch';
import { BrowseTabs, type BrowseTab } from './BrowseTabs';
import { CarsTab } from './CarsTab';
import { loadWishlist } from './loadWishlist';
import type { CardLayout } from './ResultLine';
import { WishlistTab } from './WishlistTab';

const SEARCHED = 'search_cars_mobile_click';

/** Who has touched the search box of another screen goes on to type here. */
function useSearchField({ route: { params }, navigation }: ScreenProps<'Browse'>) {
  const field = useRef<TextInput>(null);
  const toSearch = params?.toSearch === true;
  useEffect(() => {
    if (!toSearch) return;
    field.current?.focus();
    navigation.setParams({ toSearch: false });
  }, [toSearch, navigation]);
  return field;
}

/** Whoever asks for cars from outside, and comes back to this screen, sees them: the tab is no state of its own. */
function useTab({ route: { params }, navigation }: ScreenProps<'Browse'>) {
  const auctions = useStore((state) => state.search.filters.bids);
  const tab: BrowseTab = params?.wishlist ? 'Wishlist' : auctions ? 'Auctions' : 'Vehicles';
  const choose = (next: BrowseTab) => {
    if (next === tab) return;
    navigation.setParams({ wishlist: next === 'Wishlist' });
    startCarSearch(SEARCHED, { bids: next === 'Auctions', badges: '' }, { near: true });
  };
  return [tab, choose] as const;
}

export function Browse(screen: ScreenProps<'Browse'>) {
  const searchField = useSearchField(screen);
  const [tab, choose] = useTab(screen);
  const [layout, setLayout] = useState<CardLayout>('grid');
  const badgeInfo = useBadgeInfo();
  const [coords] = useCurrentLocation();
  const user = useStore((state) => state.user.user);
  const events = useQuery({ queryKey: ['events', user?.role], queryFn: () => getEvents({ visible: true }) });

  useEffect(() => {
    startCarSearch(SEARCHED, {}, { near: true });
    // No chip would tell other screens why they show auctions only.
    return () => void changeFilter({ bids: false });
  }, []);
  useEffect(() => loadWishlist(), [user?.userId]);

  /** What is typed finds cars, which the wishlist doesn't show. */
  const leaveWishlist = () => {
    choose('Vehicles');
    screen.navigation.setParams({ toSearch: true });
  };

  const tabs = <BrowseTabs chosen={tab} onChoose={choose} />;
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader
        showSearch
        screen={ScreenNames.BROWSE_VEHICLES}
        searchRef={searchField}
        onPress={tab === 'Wishlist' ? leaveWishlist : undefined}
      />
      {tab === 'Wishlist' ? (
        <WishlistTab header={tabs} />
      ) : (
        <CarsTab
          {...badgeInfo.chips}
          auctions={tab === 'Auctions'}
          tabs={tabs}
          events={events.data ?? []}
          layout={layout}
          onLayout={setLayout}
          coords={coords}
        />
      )}
      <MapButton onPress={() => navigate('MapsSearch')} />
      <BadgeInfoSheet {...badgeInfo.sheet} type="browse" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
});
