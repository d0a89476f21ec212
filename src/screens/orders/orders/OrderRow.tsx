import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { OrderSummary } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors, Fonts, Shadows } from '@/theme';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { OrderStatus } from '../rows/OrderStatus';

interface OrderRowProps {
  order: OrderSummary;
  onPress: () => void;
}

/** An order of a car or a service. */
export function OrderRow({ order, onPress }: OrderRowProps) {
  const { date, amount, status, image, item } = order;
  return (
    <Pressable role="button" style={styles.card} onPress={onPress}>
      <ListingPicture source={image || item?.thumbnail} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {orderTitle(order)}
        </Text>
        <Text style={styles.date} numberOfLines={1}>
          {getFullDate(date)} {formatAMPM(date)}
        </Text>
        <View style={styles.foot}>
          <Text style={styles.amount}>$ {amount}</Text>
          <OrderStatus status={status} />
        </View>
      </View>
    </Pressable>
  );
}

function orderTitle({ carId, item, name }: OrderSummary) {
  if (!carId) return name;
  const { year, make = 'Car Has Been Removed', model, trim } = item ?? {};
  return [year, make, model, trim].filter(Boolean).join(' ');
}

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { width: 120, aspectRatio: 'auto', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2, padding: 10 },
  title: { ...Fonts.fontBold, ...Fonts.sub2, lineHeight: 20, color: Colors.darkText },
  date: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 18, color: Colors.gray },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  amount: { ...Fonts.fontMedium, ...Fonts.sub2, lineHeight: 20, color: Colors.gradient_primary },
});
