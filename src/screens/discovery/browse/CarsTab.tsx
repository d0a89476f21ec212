import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AuctionEventHit } from '@/api/records';
import type { CarCardProps } from '@/kits/cars/cards/CarCard';
import { useStoreDispatch } from '@/store';
import { toggleSortBy } from '@/store/ui';

import { CarList } from '../results/CarList';
import { FilterRow } from '../results/FilterRow';
import { useCarSearch } from '../results/useCarSearch';
import { BannerData } from './BannerData';
import { useBannerPlaces } from './bannerPlaces';
import { HorizontalList } from './HorizontalList';
import { ResultLine, type CardLayout } from './ResultLine';
import { SortBy } from './SortBy';

interface CarsTabProps extends Pick<CarCardProps, 'coords' | 'setSelectedBadge' | 'carBottomSheetRef'> {
  auctions: boolean;
  tabs: ReactElement;
  events: AuctionEventHit[];
  layout: CardLayout;
  onLayout: (layout: CardLayout) => void;
}

/** The cars for sale, or those that take bids. */
export function CarsTab({ auctions, tabs, events, layout, onLayout, coords, ...badgeSheet }: CarsTabProps) {
  const dispatch = useStoreDispatch();
  const cars = useCarSearch({ more: 'search_cars_load_more_mobile_click' }, { near: true });
  const bannerPlaces = useBannerPlaces(cars.count ?? 0);
  const bannerAfter = (index: number) => {
    const banner = bannerPlaces.get(index);
    return banner && <BannerData banner={banner} />;
  };

  return (
    <>
      <FilterRow onSort={() => dispatch(toggleSortBy())} />
      <View style={styles.list}>
        <CarList
          cars={cars}
          card={{ ...badgeSheet, type: layout, ...(auctions ? { showsBid: true } : { coords }) }}
          empty="Sorry, no vehicles were found that match your search terms."
          header={
            <>
              <ResultLine count={cars.count} auctions={auctions} layout={layout} onLayout={onLayout} />
              {tabs}
              {/* Keyed: a tab's strip begins empty, not with the cars of the other one. */}
              <HorizontalList
                key={String(auctions)}
                {...badgeSheet}
                auctions={auctions}
                coords={coords}
                events={events}
              />
            </>
          }
          after={bannerAfter}
        />
        <SortBy />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
