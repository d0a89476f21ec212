import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { AuctionEventHit, CarSearchHit } from '@/api/records';
import { carHit } from '@/api/records/car';
import { publicApi } from '@/api/request';
import { RowList } from '@/components/lists/RowList';
import { usePagedList } from '@/components/lists/usePagedList';
import { EventsCard } from '@/kits/auction/events/EventsCard';
import { CarCard, type CarCardProps } from '@/kits/cars/cards/CarCard';
import { useStore } from '@/store';
import { queryFromFilter } from '@/store/buildCarSearchQuery';
import { Colors, Fonts } from '@/theme';

interface HorizontalListProps extends Pick<
  CarCardProps,
  'coords' | 'carBottomSheetRef' | 'setSelectedBadge'
> {
  auctions: boolean;
  events: AuctionEventHit[];
}

/** The cars that people look at most, of those that the filter names. */
function usePopularCars(location: CarCardProps['coords']) {
  const { filters, searchTerm } = useDeferredValue(useStore((state) => state.search));
  const seller_id = useStore((state) => state.user.user?.userId);
  const query = {
    ...queryFromFilter(filters, { searchTerm, seller_id, excludeSold: true }),
    ...(location && { location }),
  };
  return usePagedList({
    key: ['popular cars', query],
    keepsRows: true,
    // The open filter changes what is asked for with each letter and press. Deferred like the question, or the old one
    // would be asked first.
    enabled: useDeferredValue(useIsFocused()),
    idOf: ({ _id }: CarSearchHit) => _id,
    load: async (from, size) => {
      const body = { ...query, from, size };
      const reply = await publicApi.post('cars/search/top', body);
      return { rows: required(listOf(carHit)(reply.list)), total: number(reply.count) };
    },
  });
}

/** The strips above the cars: auction events, and what is popular. */
export function HorizontalList({ auctions, events, ...card }: HorizontalListProps) {
  const navigation = useNavigation();
  const popular = usePopularCars(card.coords);
  const popularTitle = `Popular ${auctions ? 'Auctions' : 'Cars'} Near You`;
  const waiting = popular.data === undefined && !popular.isError;
  return (
    <>
      {auctions && events.length > 0 && (
        <View>
          <Text style={styles.heading}>Ongoing Auction Events</Text>
          <RowList
            horizontal
            aria-label="Ongoing Auction Events"
            data={events}
            keyExtractor={({ _id }) => _id}
            renderItem={({ item, index }) => (
              <EventsCard event={item} index={index} navigation={navigation} type="scroll" />
            )}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.events}
          />
        </View>
      )}
      {(waiting || Boolean(popular.data?.length)) && (
        <View>
          <Text style={styles.heading}>{popularTitle}</Text>
          <RowList
            horizontal
            aria-label={popularTitle}
            testID="popular"
            data={popular.data}
            keyExtractor={({ _id }) => _id}
            renderItem={({ item }) => (
              <CarCard item={item} carID={item._id} type="horizontal" showsBid={auctions} {...card} />
            )}
            initialNumToRender={2}
            onEndReached={popular.hasMore ? popular.loadMore : undefined}
            showsHorizontalScrollIndicator={false}
            style={styles.cars}
            contentContainerStyle={styles.strip}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...Fonts.fontSemiBold,
    ...Fonts.h2,
    color: Colors.labelColor,
    paddingHorizontal: 10,
    paddingBottom: 4,
  },
  events: { paddingHorizontal: 10, paddingBottom: 14 },
  // The car cards bring a margin of 5 with them.
  strip: { paddingHorizontal: 5, paddingBottom: 8 },
  // As high as its cards, so that nothing moves when they arrive.
  cars: { minHeight: 140 },
});
