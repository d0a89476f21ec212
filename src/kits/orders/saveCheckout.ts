import { requiredText } from '@/api/errors';
import { sendAgain, sendOnce } from '@/api/lostAnswer';
import type { BuyResume, Figure } from '@/api/records';
import { checkoutRecord } from '@/api/records/checkout';
import { api } from '@/api/request';
import { store } from '@/store';
import { getResumeBuyRequest } from '@/store/ui';

/** Keeps a step of a checkout, or begins one, and gives its id. The card that offers to go on with it follows. */
export async function saveCheckout(fields: Partial<BuyResume>) {
  const id = fields.id ? await saveStep(fields.id, fields) : await begin(fields);
  store.dispatch(getResumeBuyRequest());
  return id;
}

async function saveStep(id: string, fields: Partial<BuyResume>) {
  await sendAgain(() => api.post('buy/resume', fields));
  return id;
}

/** Two checkouts of a car could be paid twice. */
const begin = (fields: Partial<BuyResume>) =>
  sendOnce(
    ['buy/resume', fields.carId],
    async () => requiredText(await api.post('buy/resume', fields)),
    async () => {
      const { Item } = await api.get('buy/resume', { method: 'latest' });
      const latest = checkoutRecord(Item);
      return latest?.carId === fields.carId ? latest?.id : undefined;
    },
  );

/** Begins to buy a car. The screen "Buy" opens with the id; the price is the server's word, whatever is sent. */
export const startCheckout = (carId: string, carAmount?: Figure) =>
  saveCheckout({
    carId,
    createdAt: Date.now(),
    carAmount: carAmount === undefined ? undefined : Number(carAmount),
    position: 0,
  });
