import type { SellerCar } from '@/api/records';
import { ActionCard } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { eventOf } from '@/kits/auction/events/eventOf';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { priceText } from '@/kits/cars/cards/cardRules';
import { stateBands } from '@/kits/listing/actions/cardTexts';
import { useEntitlement } from '@/kits/plans/useEntitlement';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { carTitle } from '@/utils/format';

interface CertifiedCardProps {
  car: SellerCar;
  /** Its report is on its way. */
  busy: boolean;
  onReport: () => void;
  onAuctions: () => void;
}

export function CertifiedCard({ car, busy, onReport, onAuctions }: CertifiedCardProps) {
  const { carId, attributes, badges, visible, bidsEnabled } = car;
  const isInEvent = eventOf(car) !== '';
  const may = useEntitlement(car);
  return (
    <ActionCard
      title={carTitle(attributes)}
      source={car.thumbnail}
      bands={stateBands(attributes?.sold, visible)}
      onPress={onReport}
      badges={
        <BadgeComponent
          badges={badges}
          type="inventory"
          isCarLive={visible}
          isCarSold={attributes?.sold}
          disabledBottomsheet
        />
      }
      actions={[
        bidsEnabled && {
          text: 'Bids',
          icon: 'chatbox',
          onPress: () => navigate('CarBids', { carId, type: 'Selling' }),
        },
        { text: 'Details', icon: 'eye', busy, onPress: onReport },
        may('auctionEvents') &&
          !attributes?.sold && {
            text: 'Auctions',
            icon: isInEvent ? 'checkmark-done-circle' : 'layers',
            color: isInEvent ? Colors.green : undefined,
            onPress: onAuctions,
          },
      ]}
    >
      <RowLine strong>{priceText(car)}</RowLine>
    </ActionCard>
  );
}
