import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';

import type { CarSearchHit, UserAccount } from '@/api/records';
import { carHit } from '@/api/records/car';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { ListingPicture } from '@/components/media/ListingPicture';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { priceText } from '@/kits/cars/cards/cardRules';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { Colors, Fonts, Shadows } from '@/theme';
import { generateShortDescription } from '@/utils/format';

/** The seller's newest car without a paid plan; a plan bought for it takes the card away. */
export function UpgradeCard({ user }: { user: UserAccount }) {
  const upgraded = useGrantedBadge();
  const { data: car, refetch } = useQuery({
    queryKey: ['unpaid car', user.userId],
    queryFn: async () => {
      const query = { sellerId: user.userId, type: 'unpaidCars' };
      const { Item } = await api.get('seller/car/resume', query);
      return carHit(Item) ?? null;
    },
  });
  useRefetchOnFocus(refetch);
  if (!car) return null;

  const { badges, certifier } = car._source;
  const now = upgraded({ carId: car._id, badges, certifier });
  const isPaid = now.certifier !== certifier || now.badges?.length !== badges?.length;
  return isPaid ? null : <UnpaidCar key={car._id} car={car} />;
}

function UnpaidCar({ car }: { car: CarSearchHit }) {
  const badgeInfo = useBadgeInfo();
  const { image, badges, certifier } = car._source;
  const purchase = usePlanPurchase('car', { car: { carId: car._id, badges, certifier } });
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        To have your car certified or featured for quickly selling, please upgrade your vehicle.
      </Text>
      <View style={styles.row}>
        <ListingPicture source={image} style={styles.picture}>
          <BadgeComponent badges={badges} type="card" {...badgeInfo.chips} />
        </ListingPicture>
        <View style={styles.facts}>
          <Text style={styles.title}>{generateShortDescription(car, 18)}</Text>
          <Text style={styles.price}>{priceText(car._source, { skipHighestBid: true })}</Text>
          <UIButton text="Upgrade" type="secondary" size="small" onPress={purchase.show} />
        </View>
      </View>
      <UserSubscription purchase={purchase} badges={badges} certifier={certifier} />
      <BadgeInfoSheet {...badgeInfo.sheet} type="browse" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: 12,
    marginTop: 10,
    padding: 14,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  text: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  row: { flexDirection: 'row', gap: 12 },
  picture: { flex: 6, borderRadius: 8 },
  facts: { flex: 10, gap: 6 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  price: { ...Fonts.fontBold, ...Fonts.h2, color: Colors.darkText },
});
