import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { AddAuctionModal } from '@/kits/auction/events/AddAuctionModal';
import { eventOf } from '@/kits/auction/events/eventOf';
import { useAddToEvent } from '@/kits/auction/events/useAddToEvent';
import type { useBidRange } from '@/kits/auction/events/useBidRange';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import type { useEntitlement } from '@/kits/plans/useEntitlement';
import { navigate } from '@/shell/navigation';
import { serverTime } from '@/utils/clock';

import { withStart } from './bidding';
import { Certification } from './Certification';
import { styles } from './price.styles';

interface EventOfferProps extends Pick<TabProps, 'listing' | 'user' | 'setListing'> {
  bids: ReturnType<typeof useBidRange>;
  may: ReturnType<typeof useEntitlement>;
}

/** The way into an auction event, which takes certified cars only: others are offered the certification first. */
export function EventOffer({ bids, may, ...props }: EventOfferProps) {
  const isCertified = props.listing.badges?.includes('certified');
  if (!may(isCertified ? 'auctionEvents' : 'certifications')) return null;
  return (
    <>
      <View style={styles.divider} />
      {isCertified ? <EventEntry bids={bids} {...props} /> : <Certification {...props} />}
    </>
  );
}

const hasStarted = ({ startDate = Infinity }: TabProps['listing']['auctionDetails'] = {}) =>
  startDate < serverTime();

function EventEntry({ listing, bids, setListing }: Omit<EventOfferProps, 'may'>) {
  const { carId, auctionDetails } = listing;
  const eventId = eventOf(listing);
  const adding = useAddToEvent({
    bids,
    onAdded: (changes) => {
      // The details are those of the event before.
      setListing({ ...changes, auctionDetails: undefined });
      setListing(withStart(listing, bids.start.value));
    },
  });
  if (eventId && hasStarted(auctionDetails)) {
    const open = () => navigate('CarBids', { carId, type: 'Selling' });
    return <UIButton text="See Bid Details" type="secondary" size="large" onPress={open} />;
  }
  return (
    <>
      <Text style={[styles.text, styles.centred]}>Do you want to participate in an auction event?</Text>
      <UIButton
        text={eventId ? 'Change Event' : 'Add To Event'}
        kind={eventId ? 'success' : undefined}
        size="large"
        onPress={() => adding.show(listing)}
      />
      <AddAuctionModal adding={adding} />
    </>
  );
}
