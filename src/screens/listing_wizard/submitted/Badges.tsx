import type { CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { capitalize } from '@/utils/format';

import { BadgeCard } from './BadgeCard';
import { badgeOffers, type BadgeOffer } from './badgeOffers';

interface BadgesProps {
  car: CarListing;
  selected: BadgeOffer['type'] | undefined;
  onSelect: (type: BadgeOffer['type'] | undefined) => void;
  paying: { busy: boolean; run: () => void };
  /** To the seller's vehicles. */
  onLeave: () => void;
}

/** What can be paid for to promote the car. Nobody pays for a second badge: what it has stays ticked. */
export function Badges({
  car: { badges = [], vehicle_type },
  selected,
  onSelect,
  paying,
  onLeave,
}: BadgesProps) {
  const paid = badgeOffers.find(({ type }) => badges.includes(type))?.type;
  const open = paid ? paid === 'diamond' && paid : selected;
  return (
    <>
      <ButtonPair>
        <UIButton
          text={paid ? 'Paid' : 'Pay Now'}
          type="secondary"
          kind={paid && 'success'}
          size="large"
          done={Boolean(paid)}
          loading={paying.busy}
          onPress={paying.run}
        />
        <UIOutlineButton text={paid ? 'My Listing' : 'Pay Later'} size="large" onPress={onLeave} />
      </ButtonPair>
      {badgeOffers.map((offer) => (
        <BadgeCard
          key={offer.type}
          offer={offer}
          vehicle={capitalize(vehicle_type ?? 'vehicle')}
          open={offer.type === open}
          checked={offer.type === open || badges.includes(offer.type)}
          disabled={Boolean(paid)}
          onPress={() => onSelect(offer.type === selected ? undefined : offer.type)}
        />
      ))}
    </>
  );
}
