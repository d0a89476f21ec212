import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { carTitle, formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { idOf, type TestDriveRow } from '../drives/records';

interface DriveCardProps {
  drive: TestDriveRow;
  isBuyer: boolean;
  /** Without it, the car needs no plan. */
  onOfferPlan?: () => void;
}

export function DriveCard({ drive, isBuyer, onOfferPlan }: DriveCardProps) {
  const { car } = drive;
  const { scheduled } = drive._source;
  const price = carPrice(car);
  const side = isBuyer
    ? { text: 'Buying', color: Colors.green }
    : { text: 'Selling', color: Colors.primary_Color };
  return (
    <PictureRow
      source={car.thumbnail}
      bands={[side]}
      title={carTitle(car.attributes)}
      onPress={() => navigate('TestDriveDetails', { driveId: idOf(drive) })}
      aside={
        onOfferPlan && (
          <CardButton label="Upgrade Your Car" style={styles.plan} onPress={onOfferPlan}>
            <Ionicons name="alert" size={18} color={Colors.white} />
          </CardButton>
        )
      }
    >
      {price ? <RowLine strong>{formatCurrency(price)}</RowLine> : null}
      {scheduled !== undefined && (
        <>
          <RowLine>Scheduled Date & Time:</RowLine>
          <RowLine icon="calendar-outline">{`${getFullDate(scheduled)} ${formatAMPM(scheduled)}`}</RowLine>
        </>
      )}
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  plan: { alignSelf: 'flex-end', margin: 10, backgroundColor: Colors.red },
});
