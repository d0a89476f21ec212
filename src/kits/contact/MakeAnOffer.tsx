import { View } from 'react-native';

import { FieldError } from '@/components/fields/Field';
import { useAction } from '@/utils/useAction';
import { digitsOnly, useField } from '@/utils/useField';

import { MakeOffer } from './MakeOffer';

/** A price of nothing can be typed, but not sent. */
function offerError(amount: string) {
  if (amount === '0') return '0 is not a valid offer';
  return amount !== '' && Number(amount) === 0 ? 'Add a valid amount!' : '';
}

/** What stands in a `MakeAnOffer`, kept by whoever holds its sheet. */
export function usePriceOffer(send: (amount: string) => Promise<unknown>, failed: (error: unknown) => void) {
  const amount = useField({ accepts: digitsOnly, typed: offerError });
  const sending = useAction(async () => {
    await send(amount.value);
    amount.reset();
  }, failed);
  return { amount, send: sending.run, busy: sending.busy };
}

/** The buyer names a price. */
export const MakeAnOffer = ({ offer }: { offer: ReturnType<typeof usePriceOffer> }) => (
  <View>
    <MakeOffer
      placeholder="0"
      amount={offer.amount.value}
      setAmount={offer.amount.input.onChangeText}
      loading={offer.busy}
      onSend={offer.send}
    />
    <FieldError text={offer.amount.error} />
  </View>
);
