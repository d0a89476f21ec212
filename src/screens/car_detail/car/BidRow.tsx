/*
 * Turns the answer of bidButton into a single button with three outcomes: it opens the bid dialog,
 * pays the entry to the car's event or starts a 'bids_increment' payment. The payments run here,
 * while a bid is sent by BidDialog through the placeBid that is merely passed on. Without a press
 * the button is grey and marked as done.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarBidStatus, CarListing } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import type { BidPhase } from '@/kits/auction/bidding/bidding';
import type { Bidding } from '@/kits/auction/bidding/useBidding';
import { getEvent } from '@/kits/auction/events/getEvents';
import { payEventEntry } from '@/kits/auction/events/payEventEntry';
import { startPayment } from '@/kits/plans/startPayment';
import { Colors } from '@/theme';
import { useAction } from '@/utils/useAction';

import { bidButton } from './barRules';
import { BidDialog } from './BidDialog';

interface BidRowProps {
  car: CarListing;
  status: CarBidStatus;
  phase: BidPhase;
  placeBid: Bidding['placeBid'];
}

/** Where the user bids, or pays for the right to. */
export function BidRow({ car, status, phase, placeBid }: BidRowProps) {
  const { carId, auctionEvent = '' } = car;
  const { text, press, kind } = bidButton(car, status, phase);
  // Being open is not enough for the dialog to show: press must also be 'bid'. If the phase
  // changes while someone is typing, the dialog goes away by itself.
  const [isOpen, setIsOpen] = useState(false);

  // Read just for a car whose button says 'join', since its end date is needed for nothing but the
  // entry payment. The key holds the event and not the car, so cars of one event share the answer.
  const event = useQuery({
    queryKey: ['event', auctionEvent],
    queryFn: () => getEvent(auctionEvent),
    enabled: press === 'join',
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  // Both payments share one action, so the button shows as loading for either. If the event has
  // not arrived yet, the entry is paid with an undefined end date.
  const paying = useAction(
    () =>
      press === 'join'
        ? payEventEntry(auctionEvent, event.data?.endDate)
        : startPayment({ type: 'bids_increment', carId }),
    // It's in the log, and the button is there for another try.
    () => undefined,
  );

  return (
    <>
      <UIButton
        text={text}
        size="large"
        loading={paying.busy}
        done={!press}
        kind={kind}
        containerStyle={!press && styles.off}
        onPress={() => (press === 'bid' ? setIsOpen(true) : paying.run())}
      />
      {isOpen && press === 'bid' && (
        <BidDialog car={car} status={status} placeBid={placeBid} onClose={() => setIsOpen(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ off: { backgroundColor: Colors.darkGrey } });
