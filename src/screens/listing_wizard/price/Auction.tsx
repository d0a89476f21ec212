import { useState, type PropsWithChildren } from 'react';
import { Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { FormScroll } from '@/components/fields/FormScroll';
import { FieldPair } from '@/components/fields/LabelledField';
import { PriceField } from '@/components/fields/PriceField';
import { Section } from '@/components/page/Section';
import { mayEndBidding } from '@/kits/auction/bidding/mayEndBidding';
import { eventOf } from '@/kits/auction/events/eventOf';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import { useEntitlement } from '@/kits/plans/useEntitlement';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import type { PickedTime } from '@/utils/pickedTime';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { checkAll } from '@/utils/useField';

import { askForInputs } from '../details/askForInputs';
import { expiryErrors, expiryFields, takesBids, withStart } from './bidding';
import { EventOffer } from './EventOffer';
import { HistoryTable } from './HistoryTable';
import { LockedBids } from './LockedBids';
import { styles } from './price.styles';
import type { PaneProps } from './useTerms';

/** The highest bid wins the vehicle when the time is up. Which of it a seller may use is a matter of the plan. */
export function Auction({ children, terms, ...tab }: PropsWithChildren<PaneProps>) {
  const { listing, user, save, setListing, onNext } = tab;
  const { auctionHistory = [] } = listing;
  const { bids, proposed, expiry, setExpiry } = terms;
  const eventId = eventOf(listing);
  const may = useEntitlement(listing);
  const [errors, setErrors] = useState({ date: '', time: '' });
  const isLocked = !may('bids');
  /** Where nothing could be proposed, a press tells private sellers what is missing. */
  const isFilled = (bid: string, known: unknown) => bid !== '' || (!known && user.role !== 'dealer');
  const isReady =
    !isLocked &&
    isFilled(bids.start.value, proposed.from) &&
    (eventId !== '' || isFilled(bids.end.value, proposed.to));

  const pick = (part: PickedTime) => {
    const next = { ...expiry, ...part };
    setExpiry(next);
    // What hasn't been chosen yet is asked for when the bids are sent.
    const { date, time } = expiryErrors(next);
    setErrors({ date: next.date ? date : '', time: next.time ? time : '' });
  };
  const submit = useAction(
    async () => {
      if (!(await mayEndBidding(listing))) return;
      const sent = await save('price', {
        bidsEnabled: true,
        bidsStartingPrice: bids.start.value,
        bidsEndingPrice: bids.end.value,
        eventId,
        ...(!eventId && expiryFields(expiry)),
      });
      setListing(withStart(listing, bids.start.value));
      successToast('Bid Price Updated');
      logEvent(SellEvents.SELL_CAR_AUCTION, ScreenNames.SELL_CAR_UPLOAD_PRICE, { ...sent, operation: 5 });
      onNext();
    },
    (error) => errorToast(errorText(error, 'message', 'Something went wrong.')),
  );
  const onSubmit = () => {
    const chosen = { from: bids.start.value, to: bids.end.value, eventId, expiry };
    if (takesBids(listing, chosen)) return onNext();
    const missing = eventId ? { date: '', time: '' } : expiryErrors(expiry);
    setErrors(missing);
    if (checkAll(bids.start, bids.end) && !missing.date && !missing.time) submit.run();
    else askForInputs();
  };

  return (
    <>
      <FormScroll contentContainerStyle={styles.content}>
        {children}
        <Section title="Bid Price" style={styles.card}>
          <Text style={styles.text}>
            In order to list your vehicle as an auction, you must enter a starting bid, as well as the
            expiration date for the auction. Whoever has the highest bid when the auction ends will be
            required to buy your vehicle.
          </Text>
          {isLocked ? (
            <LockedBids listing={listing} user={user} />
          ) : (
            <>
              <FieldPair>
                <PriceField label="Starting Bid Price:" field={bids.start} />
                <PriceField label="Ending Bid Price:" field={bids.end} />
              </FieldPair>
              {!eventId && (
                <View style={styles.pair}>
                  <DateField
                    label="Expiration Date:"
                    value={expiry.date}
                    minimum={new Date()}
                    error={errors.date}
                    onChange={(date) => pick({ date })}
                  />
                  <TimeField
                    label="Expiration Time:"
                    value={expiry.time}
                    placeholder="--:-- --"
                    error={errors.time}
                    onChange={(time) => pick({ time })}
                    onPress={
                      expiry.date ? undefined : () => setErrors({ ...errors, time: 'Select date first' })
                    }
                  />
                </View>
              )}
            </>
          )}
          <EventOffer listing={listing} user={user} bids={bids} may={may} setListing={setListing} />
        </Section>
        <HistoryTable
          title="Bidding History"
          clock="h:m A"
          rows={auctionHistory.map(({ date, price }) => ({ date, price: `₹${price}` }))}
        />
      </FormScroll>
      <WizardBar
        ready={isReady}
        unsaved={terms.unsaved}
        disabled={!isReady}
        loading={submit.busy}
        onAction={onSubmit}
      />
    </>
  );
}
