import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useCurrentLocation } from '@/platform/position';
import { getEvents } from '@/screens/auctions/getEvents';
import { BadgeInfoSheet } from '@/screens/car_detail/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/screens/car_detail/badges/badgeSheet';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { store, useStore, useStoreDispatch } from '@/store';
import { toggleSortBy } from '@/store/ui';
import { getWishlistRequest } from '@/store/wishlist';

import { CarList } from '../results/CarList';
import { FilterRow } from '../results/FilterRow';
import { MapButton } from '../results/MapButton';
import { startCarSearch, useCarSearch } from '../results/useCarSearch';
import { WishlistTab } from './WishlistTab';
import { BannerData } from './BannerData';
import { styles } from './Browse.styles';
import { BrowseTabs } from './BrowseTabs';
import { HorizontalList } from './HorizontalList';
import { ResultLine, type CardLayout } from './ResultLine';
import { SortBy } from './SortBy';
import { useBannerPlaces } from './bannerPlaces';

const AUCTIONS = 1;
const WISHLIST = 2;

const SEARCHED = 'search_cars_mobile_click';

function loadWishlist() {
  if (!store.getState().user.user) return;
  logEvent('get_wishlist_mobile', ScreenNames.BUYER_WISHLIST);
  store.dispatch(getWishlistRequest());
}

export function Browse() {
  const [tab, setTab] = useState(0);
  const [layout, setLayout] = useState<CardLayout>('grid');
  const badgeInfo = useBadgeInfo();
  const [coords] = useCurrentLocation();

  const user = useStore((state) => state.user.user);
  const dispatch = useStoreDispatch();
  const cars = useCarSearch({ more: 'search_cars_load_more_mobile_click' });
  const bannerPlaces = useBannerPlaces(cars.count ?? 0);
  const events = useQuery({ queryKey: ['events', user?.role], queryFn: () => getEvents({ visible: true }) });

  useEffect(() => startCarSearch(SEARCHED, { bids: false }), []);
  useEffect(loadWishlist, [user?.userId]);

  const choose = (next: number) => {
    if (next === tab) return;
    setTab(next);
    startCarSearch(SEARCHED, { bids: next === AUCTIONS, badges: '' });
  };

  const tabs = <BrowseTabs chosen={tab} onChoose={choose} />;
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader showSearch index={tab} screen={ScreenNames.BROWSE_VEHICLES} />
      {tab === WISHLIST ? (
        <WishlistTab header={tabs} refresh={loadWishlist} />
      ) : (
        <>
          <FilterRow onSort={() => dispatch(toggleSortBy())} />
          <View style={styles.list}>
            <CarList
              cars={cars}
              card={{
                ...badgeInfo.chips,
                type: layout,
                ...(tab === AUCTIONS ? { tabIndex: tab } : { coords }),
              }}
              empty="Sorry, no vehicles were found that match your search terms."
              header={
                <>
                  <ResultLine
                    count={cars.count}
                    auctions={tab === AUCTIONS}
                    layout={layout}
                    onLayout={setLayout}
                  />
                  {tabs}
                  <HorizontalList
                    // A tab's strip begins empty, not with the cars of the other one.
                    key={tab}
                    {...badgeInfo.chips}
                    tabIndex={tab}
                    coords={coords}
                    events={events.data ?? []}
                  />
                </>
              }
              after={(index) => bannerPlaces.has(index) && <BannerData />}
            />
            <SortBy />
          </View>
        </>
      )}
      <MapButton onPress={() => navigate('MapsSearch')} />
      <BadgeInfoSheet {...badgeInfo.sheet} type="browse" />
    </View>
  );
}
