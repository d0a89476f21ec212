import Ionicons from '@expo/vector-icons/Ionicons';
import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors, Fonts, Shadows } from '@/theme';
import { generateShortDescription } from '@/utils/format';

import { kilometres, priceText } from './cards/cardRules';
import { glimpse } from './cards/openCar';
import { readRecentlyViewed } from './cards/recentlyViewed';
import { BadgeComponent } from './badges/BadgeComponent';
import type { BadgeSheetProps } from './badges/badgeSheet';
import { SellerChips } from './badges/SellerChips';

interface RecentlyViewedProps extends BadgeSheetProps {
  /** The car page, where this is left out, gives way to the chosen car's page. */
  type?: 'home';
}

/** Read anew whenever the screen comes back, since cars are opened in between. */
function useRecentlyViewed() {
  const onScreen = useIsFocused();
  const [cars, setCars] = useState<CarSearchHit[]>([]);
  useEffect(() => {
    if (onScreen) readRecentlyViewed().then(setCars).catch(console.warn);
  }, [onScreen]);
  return cars;
}

export function RecentlyViewed({ type, ...badgeSheet }: RecentlyViewedProps) {
  const cars = useRecentlyViewed();
  const navigation = useNavigation();
  if (cars.length === 0) return null;

  const open = type === 'home' ? StackActions.push : StackActions.replace;
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.heading}>
        Recently Viewed
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cars}>
        {cars.map((car) => (
          <RowBoundary key={car._id} record={car}>
            <ViewedCar
              car={car}
              onPress={() => {
                glimpse(car);
                navigation.dispatch(open('Car', { carId: car._id }));
              }}
              {...badgeSheet}
            />
          </RowBoundary>
        ))}
      </ScrollView>
    </View>
  );
}

interface ViewedCarProps extends BadgeSheetProps {
  car: CarSearchHit;
  onPress: () => void;
}

function ViewedCar({ car, onPress, ...badgeSheet }: ViewedCarProps) {
  const { width } = useWindowDimensions();
  const { image, badges, locationData, seller } = car._source;
  const title = generateShortDescription(car, 18);
  return (
    <View style={[styles.car, { width: width / 2 }]}>
      <Pressable role="link" aria-label={title} onPress={onPress}>
        <ListingPicture source={image} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <View style={styles.fact}>
            <Ionicons name="location" size={14} color={Colors.yellow} />
            <Text style={styles.factText}>{locationData?.city ?? 'Unknown'}</Text>
          </View>
          <View style={styles.fact}>
            <Ionicons name="speedometer-outline" size={14} color={Colors.gray} />
            <Text style={styles.factText}>{kilometres(car._source, 'Km')}</Text>
          </View>
          <Text style={styles.price}>{priceText(car._source)}</Text>
        </View>
      </Pressable>
      {/* Over the pressable, not in it, so that a screen reader finds the chips too. */}
      <BadgeComponent badges={badges} type="card" fromBrowse {...badgeSheet} />
      <View style={styles.chips}>
        <SellerChips seller={seller} fromBrowse {...badgeSheet} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.lightBackground, borderRadius: 12, paddingVertical: 14 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor, paddingHorizontal: 10 },
  cars: { gap: 12, paddingHorizontal: 10, paddingTop: 10, paddingBottom: 4 },
  car: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white, ...Shadows.card },
  picture: { width: '100%', height: 160 },
  // The seller's chips lie over the bottom.
  facts: { gap: 4, padding: 10, paddingBottom: 42 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  factText: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.gray },
  price: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  chips: { position: 'absolute', left: 10, bottom: 10 },
});
