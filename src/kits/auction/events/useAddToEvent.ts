import { useState } from 'react';

import { errorText } from '@/api/errors';
import { updateListing, type Changes } from '@/api/updateListing';
import type { CarRecord } from '@/kits/listing/readCar';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { checkAll } from '@/utils/useField';

import { mayEndBidding } from '../bidding/mayEndBidding';
import { eventOf } from './eventOf';
import { useBidRange } from './useBidRange';

interface Options {
  onAdded: (changes: Changes['car']) => void;
  /** The bids of a form that shows them too; they outlive the sheet. Without it the car's own are filled in. */
  bids?: ReturnType<typeof useBidRange>;
  /** Says above the buttons that the event is missing, not in a banner. */
  inline?: boolean;
}

export type AddToEvent = ReturnType<typeof useAddToEvent>;

/** Puts one car after the other into an auction event: `show(car)` opens the `AddAuctionModal` that gets the rest. */
export function useAddToEvent({ onAdded, bids, inline = false }: Options) {
  const ownBids = useBidRange();
  const { start, end } = bids ?? ownBids;
  const [car, setCar] = useState<CarRecord>();
  const [eventId, setEventId] = useState('');
  const [eventError, setEventError] = useState('');

  const saving = useAction(
    async (chosen: { car: CarRecord; eventId: string }) => {
      if (!(await mayEndBidding(chosen.car))) return;
      const changes = await updateListing('car', chosen.car.carId, 'price', {
        bidsEnabled: true,
        bidsStartingPrice: start.value,
        bidsEndingPrice: end.value,
        eventId: chosen.eventId,
      });
      successToast('Added To Event!');
      onAdded(changes);
      // By now the sheet may be open for another car.
      setCar((current) => (current === chosen.car ? undefined : current));
    },
    (error) => errorToast(errorText(error, 'message', 'Something went wrong.')),
  );

  const save = () => {
    if (!eventId) {
      if (inline) setEventError('Please Select A Event.');
      else errorToast('Select A Event');
    }
    if (checkAll(start, end) && car && eventId) saving.run({ car, eventId });
  };

  return {
    carId: car?.carId ?? '',
    start,
    end,
    eventId,
    eventError,
    busy: saving.busy,
    show: (next: CarRecord) => {
      if (!bids) ownBids.reset(next.bidsStartingPrice, next.bidsEndingPrice);
      setEventId(eventOf(next));
      setEventError('');
      setCar(next);
    },
    chooseEvent: (id: string) => {
      setEventId(id);
      setEventError('');
    },
    save,
    close: () => {
      setCar(undefined);
      start.setError('');
      end.setError('');
    },
  };
}
