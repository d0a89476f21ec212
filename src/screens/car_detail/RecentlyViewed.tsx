import Ionicons from '@expo/vector-icons/Ionicons';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState, type RefObject } from 'react';
import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { ListingPicture } from '@/components/ListingPicture';
import type { SheetHandle } from '@/components/Sheet';
import { getText } from '@/platform/keyValueStore';
import { Colors } from '@/theme';
import { formatCurrency, generateShortDescription } from '@/utils/format';
import { carPrice } from '@/utils/prices';

import { BadgeComponent } from './badges/BadgeComponent';
import { DirectOwner, VerifiedSeller } from './badges/SellerChips';
import { styles } from './RecentlyViewed.styles';

interface RecentlyViewedProps {
  /** The car page, where this is left out, gives way to the chosen car's page. */
  type?: 'home';
  carBottomSheetRef?: RefObject<SheetHandle | null>;
  setSelectedBadge?: (badge: string) => void;
}

/** The cars that the cards stored on this device, read again whenever the screen comes back. */
function useRecentlyViewed() {
  const navigation = useNavigation();
  const [cars, setCars] = useState<CarSearchHit[]>([]);
  useEffect(() => {
    const read = async () => {
      try {
        setCars(JSON.parse((await getText('recentlyViewed')) ?? '[]'));
      } catch (error) {
        console.warn('Error reading recently viewed:', error);
      }
    };
    read();
    return navigation.addListener('focus', read);
  }, [navigation]);
  return cars;
}

export function RecentlyViewed({ type, ...badgeInfo }: RecentlyViewedProps) {
  const cars = useRecentlyViewed();
  const navigation = useNavigation();
  if (cars.length === 0) return null;

  const open = type === 'home' ? StackActions.push : StackActions.replace;
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        Recently Viewed
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cars}>
        {cars.map((car) => (
          <ViewedCar
            key={car._id}
            car={car}
            onPress={() => navigation.dispatch(open('Car', { carId: car._id }))}
            {...badgeInfo}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ViewedCarProps extends Omit<RecentlyViewedProps, 'type'> {
  car: CarSearchHit;
  onPress: () => void;
}

function ViewedCar({ car, onPress, carBottomSheetRef, setSelectedBadge }: ViewedCarProps) {
  const { image, badges, locationData, odometerRange, seller } = car._source;
  const { width } = useWindowDimensions();
  const title = generateShortDescription(car, 18);
  const explain = (badge?: string) => {
    if (badge) setSelectedBadge?.(badge);
    carBottomSheetRef?.current?.present();
  };
  return (
    <View style={[styles.car, { width: width / 2 }]}>
      <Pressable role="link" aria-label={title} onPress={onPress}>
        <ListingPicture source={image} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.carTitle} numberOfLines={1}>
            {title}
          </Text>
          <View style={styles.fact}>
            <Ionicons name="location" size={14} color={Colors.yellow} />
            <Text style={styles.factText}>{locationData?.city ?? 'Unknown'}</Text>
          </View>
          <View style={styles.fact}>
            <Ionicons name="speedometer-outline" size={14} color={Colors.gray} />
            <Text style={styles.factText}>{odometerRange?.min}Km</Text>
          </View>
          <Text style={styles.price}>{formatCurrency(carPrice(car._source))}</Text>
        </View>
      </Pressable>
      <BadgeComponent
        badges={badges}
        type="card"
        fromBrowse
        carBottomSheetRef={carBottomSheetRef}
        setSelectedBadge={setSelectedBadge}
      />
      {/* Beside the pressable, not in it, so that a screen reader finds the chips too. */}
      <View style={[styles.chips, !carBottomSheetRef && styles.untouchable]}>
        <Pressable role="button" onPress={() => explain(seller?.verified ? 'verified' : undefined)}>
          <VerifiedSeller type={seller?.verified} fromBrowse />
        </Pressable>
        <Pressable role="button" onPress={() => explain(seller?.type === 'user' ? 'direct' : 'partner')}>
          <DirectOwner type={seller?.type} fromBrowse />
        </Pressable>
      </View>
    </View>
  );
}
