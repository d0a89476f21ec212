import { moment } from '@/api/fields';
import type { PaymentActivity } from '@/api/records';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { Colors } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { getFullDateWithDashInverted2 } from '@/utils/schedule';

interface TransactionRowProps {
  transaction: PaymentActivity;
  onPress: () => void;
}

/** A car that the user has bought or sold. */
export function TransactionRow({ transaction, onPress }: TransactionRowProps) {
  const { type, thumbnail, itemName, name, orderDate, amount } = transaction;
  const completed = moment(orderDate);
  const sold = type === 'selling';
  const band = sold ? { text: 'Sold', color: Colors.green } : { text: 'Purchased', color: Colors.purple };
  return (
    <PictureRow
      source={thumbnail}
      bands={[band]}
      title={itemName || 'Car Has Been Removed'}
      onPress={onPress}
    >
      {name && (
        <RowLine icon="shield-checkmark-outline">
          {sold ? 'Sold to' : 'Bought from'} {name.slice(0, 10)}...
        </RowLine>
      )}
      {completed && (
        <RowLine icon="calendar-outline">Completed on {getFullDateWithDashInverted2(completed)}</RowLine>
      )}
      {amount !== undefined && <RowLine strong>{formatCurrency(amount)}</RowLine>}
    </PictureRow>
  );
}
