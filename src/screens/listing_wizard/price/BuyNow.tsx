import { useState, type PropsWithChildren } from 'react';
import { Text } from 'react-native';

import type { Sent } from '@/api/updateListing';
import { FormScroll } from '@/components/fields/FormScroll';
import { PriceField } from '@/components/fields/PriceField';
import { Section } from '@/components/page/Section';
import { mayEndBidding } from '@/kits/auction/bidding/mayEndBidding';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { hasPrice } from './bidding';
import { HistoryTable } from './HistoryTable';
import { styles } from './price.styles';
import type { PaneProps } from './useTerms';

/** A fixed price, on which buyers may still make offers. */
export function BuyNow({ listing, terms, save, onNext, children }: PropsWithChildren<PaneProps>) {
  const { pricing_history = [] } = listing;
  const { price } = terms;
  const isReady = Number(price.value) > 0;
  /** Each price that was sent has its moment: another try doesn't write it into the history twice. */
  const [sentAt] = useState(() => new Map<string, number>());

  const submit = useAction(
    async () => {
      if (!(await mayEndBidding(listing))) return;
      const prices = { buy_now_price: price.value, reserve_price: 0, open_price: 0 };
      const date = sentAt.get(price.value) ?? Date.now();
      sentAt.set(price.value, date);
      const sent = await save('price', ({ pricing_history: held = [] }): Sent<'car'> => ({
        price: prices,
        pricing_history: [...held.filter((entry) => entry.date !== date), { ...prices, date }],
        bidsEnabled: false,
      }));
      successToast('Price history updated.');
      logEvent(SellEvents.SELL_CAR_BUY_NOW, ScreenNames.SELL_CAR_UPLOAD_PRICE, { ...sent, operation: 5 });
      onNext();
    },
    () => errorToast('Error uploading price.'),
  );
  const onSubmit = () => (hasPrice(listing, price.value) ? onNext() : submit.run());

  return (
    <>
      <FormScroll contentContainerStyle={styles.content}>
        {children}
        <Section title="Buy Now Price" style={styles.card}>
          <Text style={styles.text}>
            The following recommendation is made using the final sale prices of vehicles with similar mileage
            and features. To achieve the best chance of selling your vehicle, use the recommended price.
          </Text>
          <PriceField label="Set your price" field={price} placeholder="Enter your price" />
        </Section>
        <HistoryTable
          title="Pricing History"
          clock="H:m"
          rows={pricing_history.map(({ date, buy_now_price }) => ({ date, price: String(buy_now_price) }))}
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
