/*
 * Shows what a car costs or stands at, next to a timer fed with the stamps that open and close its
 * bidding. The ellipsis appears just while the status is being asked and carPrice yields nothing,
 * so a price already known stays readable during the wait. A car without a closing stamp gets no
 * timer at all, whatever its opening stamp says.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { priceText } from '@/kits/cars/cards/cardRules';
import { SaleTimer } from '@/kits/cars/cards/SaleTimer';
import { Colors, Fonts } from '@/theme';
import { carPrice } from '@/utils/prices';

interface BidBoxProps {
  car: CarListing;
  /** How the bidding stands is being asked. */
  waiting: boolean;
}

/** What is bid on a car now, and how long the bidding goes on. */
export const BidBox = ({ car, waiting }: BidBoxProps) => (
  <View style={styles.row}>
    <Text style={styles.amount}>{waiting && !carPrice(car) ? '…' : priceText(car)}</Text>
    {car.bidsTimeStamp && (
      <SaleTimer
        opens={car.bidsStartingTimeStamp}
        closes={car.bidsTimeStamp}
        texts={{ prefix: 'Expires:' }}
        style={styles.time}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  amount: {
    ...Fonts.fontBold,
    ...Fonts.sub,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Colors.labelColor,
    color: Colors.labelColor,
  },
  time: { minHeight: 36 },
});
