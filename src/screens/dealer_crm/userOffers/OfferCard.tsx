import type { UserAccount } from '@/api/records';
import { PictureRow } from '@/components/lists/PictureRow';
import { navigate } from '@/shell/navigation';
import { formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';

import { AddedOn, StateChip } from '../leads/LeadHead';
import { stateOf, type ReceivedOffer } from './receivedOffer';

interface OfferCardProps {
  item: ReceivedOffer;
  user: UserAccount;
}

export function OfferCard({ item, user }: OfferCardProps) {
  const { id, date, sellerId, thumbnail, attributes: { make, model, trim, year } = {} } = item;
  const price = carPrice(item);
  return (
    <PictureRow
      source={thumbnail}
      title={[make, model, trim, year, price && formatCurrency(price)].filter(Boolean).join(' ')}
      head={
        <>
          <AddedOn text="Offer Placed On" date={date} />
          <StateChip {...stateOf(item)} />
        </>
      }
      onPress={() => navigate('ChatBox', { id, userType: sellerId === user.email ? 'Seller' : 'Buyer' })}
    />
  );
}
