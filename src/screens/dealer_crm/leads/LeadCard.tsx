import { PictureRow } from '@/components/lists/PictureRow';
import { navigate } from '@/shell/navigation';
import { formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';

import type { LeadKind } from './leadKinds';
import { AddedOn, LeadChip } from './LeadHead';
import type { LeadHit } from './records';

interface LeadCardProps {
  item: LeadHit;
  /** Of the list that it stands in. */
  type: LeadKind;
}

export function LeadCard({ item: { _source, car = {} }, type }: LeadCardProps) {
  const { id, date, status } = _source;
  const amount = carPrice(car, { skipHighestBid: true });
  // "₹2.15 Lakh" stays on one line.
  const price = amount ? formatCurrency(amount).replace(' ', '\u00a0') : '';
  return (
    <PictureRow
      source={car.image}
      title={[car.make, car.model, car.trim, car.year, price].join(' ')}
      head={
        <>
          <AddedOn date={date} />
          <LeadChip status={status} />
        </>
      }
      onPress={() => navigate('LeadDetails', { id, type })}
    />
  );
}
