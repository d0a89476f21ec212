import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { withBidding } from '@/kits/auction/bidding/bidding';
import { useBidding } from '@/kits/auction/bidding/useBidding';
import { Colors, Fonts } from '@/theme';
import { isLastHour, timeFormat, useCountdown } from '@/utils/countdown';
import { formatRupees } from '@/utils/format';
import { carPrice } from '@/utils/prices';

interface ListingBidBoxProps {
  car: CarListing;
  isSeller: boolean;
}

/** The bidding in the preview of a listing: its seller sees what was set, everybody else how it stands. */
export function ListingBidBox({ car, isSeller }: ListingBidBoxProps) {
  const { status } = useBidding(car.carId, !isSeller);
  const shown = isSeller ? car : withBidding(car, status);
  const amount = carPrice(shown, { skipHighestBid: isSeller });
  const closes = shown.bidsTimeStamp;
  return (
    <View style={styles.row}>
      <Text style={[styles.box, styles.price]}>
        {!isSeller && 'Highest bid : '}
        {amount ? formatRupees(amount) : 'N/A'}
      </Text>
      {(!isSeller || closes) && <TimeLeft closes={closes} />}
    </View>
  );
}

function TimeLeft({ closes }: { closes?: number }) {
  const left = useCountdown(closes);
  const [, , minutes, seconds] = left;
  return (
    <Text style={[styles.box, styles.time, isLastHour(left) && styles.late]}>
      {minutes > 0 && seconds > 0 && 'Expires : '}
      {timeFormat(left)}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  box: {
    ...Fonts.fontBold,
    ...Fonts.sub,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderRadius: 8,
    overflow: 'hidden',
  },
  price: { borderColor: Colors.labelColor, color: Colors.labelColor },
  time: { borderColor: Colors.green, backgroundColor: Colors.green, color: Colors.white },
  late: { borderColor: Colors.lightRed, backgroundColor: Colors.lightRed },
});
