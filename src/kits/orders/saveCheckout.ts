import { requiredText } from '@/api/errors';
import type { BuyResume, Figure } from '@/api/records';
import { api } from '@/api/request';
import { store } from '@/store';
import { getResumeBuyRequest } from '@/store/ui';

/** Keeps a step of a checkout, or begins one, and gives its id. The card that offers to go on with it follows. */
export async function saveCheckout(fields: Partial<BuyResume>) {
  const reply = await api.post('buy/resume', fields);
  const id = fields.id ?? requiredText(reply);
  store.dispatch(getResumeBuyRequest());
  return id;
}

/** Begins to buy a car. The screen "Buy" opens with the id; the price is the server's word, whatever is sent. */
export const startCheckout = (carId: string, carAmount?: Figure) =>
  saveCheckout({
    carId,
    createdAt: Date.now(),
    carAmount: carAmount === undefined ? undefined : Number(carAmount),
    position: 0,
  });
