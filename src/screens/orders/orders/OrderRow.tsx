import { StyleSheet, View } from 'react-native';

import { moment } from '@/api/fields';
import type { OrderSummary } from '@/api/records';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { OrderStatus } from '@/kits/orders/rows/OrderStatus';
import { fullCarTitle } from '@/utils/format';
import { formatAMPM, getFullDate } from '@/utils/schedule';

interface OrderRowProps {
  order: OrderSummary;
  onPress: () => void;
}

/** An order of a car or a service. */
export function OrderRow({ order, onPress }: OrderRowProps) {
  const placed = moment(order.date);
  return (
    <PictureRow source={order.image || order.item?.thumbnail} title={orderTitle(order)} onPress={onPress}>
      {placed && (
        <RowLine>
          {getFullDate(placed)} {formatAMPM(placed)}
        </RowLine>
      )}
      <View style={styles.foot}>
        <RowLine strong>₹ {order.amount}</RowLine>
        <OrderStatus status={order.status} />
      </View>
    </PictureRow>
  );
}

function orderTitle({ carId, item, name = '' }: OrderSummary) {
  if (!carId) return name;
  const { year, make = 'Car Has Been Removed', model, trim } = item ?? {};
  return fullCarTitle({ year, make, model, trim });
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
});
