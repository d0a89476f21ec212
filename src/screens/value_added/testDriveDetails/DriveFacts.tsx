import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Section } from '@/components/page/Section';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts, Texts } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { addressLine } from '../drives/addressLine';
import type { TestDriveBooking } from '../drives/records';
import { destinationOf, isAtHome } from './travel';

interface DriveFactsProps {
  drive: TestDriveBooking;
  isSeller: boolean;
}

export function DriveFacts({ drive, isSeller }: DriveFactsProps) {
  const { car, scheduled, area, houseNo } = drive;
  const atHome = isAtHome(drive);
  const destination = destinationOf(drive, isSeller);
  const price = formatCurrency(Number(drive.amount ?? 0));
  return (
    <>
      {car && <CarCard item={toSearchHit(car)} carID={car.carId} showsBid />}
      <Section title="Test Drive Details" style={styles.lines}>
        <Text style={styles.text}>Date: {scheduled !== undefined && getFullDate(scheduled)}</Text>
        <Text style={styles.text}>Time: {scheduled !== undefined && formatAMPM(scheduled)}</Text>
      </Section>
      <Section title="Location">
        <Text style={styles.text}>
          Address: {atHome ? [area, houseNo].filter(Boolean).join(', ') : addressLine(car?.locationData)}
        </Text>
      </Section>
      {atHome && !isSeller && (
        <Section title="Order Details" style={styles.lines}>
          <View style={styles.row}>
            <Text style={styles.text}>Price</Text>
            <Text style={styles.text}>{price}</Text>
          </View>
          <View style={styles.row}>
            <Text style={styles.total}>Grand Total</Text>
            <Text style={styles.total}>{price}</Text>
          </View>
        </Section>
      )}
      {destination && (
        <UIButton
          text="Get Directions"
          size="large"
          icon={<Ionicons aria-hidden name="navigate" size={18} color={Colors.white} />}
          onPress={() => navigate('MapsDirection', { destinationsCords: destination })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  text: { ...Texts.row, color: Colors.darkText },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { ...Texts.row, ...Fonts.fontBold, color: Colors.darkText },
});
