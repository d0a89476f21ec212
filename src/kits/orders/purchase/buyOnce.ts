import { required } from '@/api/errors';
import { label, listOf, moment, text } from '@/api/fields';
import { sendOnce, type Attempt } from '@/api/lostAnswer';
import { orderSummary } from '@/api/records/purchase';
import { api } from '@/api/request';
import { serverTime } from '@/utils/clock';

/** The user's orders of this car, the last one first. */
async function ordersOf(carId: string) {
  const reply = await api.get('buy/user', { date: serverTime() });
  return (listOf(orderSummary)(reply) ?? [])
    .filter((order) => order.carId === carId)
    .map(({ orderId, date: orderDate }) => ({ orderId, orderDate }));
}

export const orderOf = async (carId: string) => (await ordersOf(carId))[0];

/** The one that wasn't there before the purchase. Its date tells, if nobody could say what was. */
export const newOrder = async (carId: string, { since, before }: Attempt<string[]>) =>
  (await ordersOf(carId)).find(({ orderId, orderDate }) =>
    before ? !before.includes(orderId) : (moment(orderDate) ?? 0) >= since,
  );

/** Sends a purchase once, though its answer may get lost, and the app be closed before anybody tries again. */
export const buyOnce = (path: string, purchase: { carId: string }) =>
  sendOnce(
    // Of the purchase itself nothing may be kept: it holds the card.
    [path, purchase.carId],
    async () => {
      const { orderId, orderDate } = await api.post(path, purchase);
      return { orderId: required(text(orderId)), orderDate: required(label(orderDate)) };
    },
    (first) => newOrder(purchase.carId, first),
    {
      before: async () => (await ordersOf(purchase.carId)).map(({ orderId }) => orderId),
      outlivesApp: true,
    },
  );

/** The order that has come of a purchase whose answer nobody got, by what `buyOnce` has kept of it. */
export async function findPurchase([, carId]: [path: string, carId: string], first: Attempt<string[]>) {
  const order = await newOrder(carId, first);
  return order && { ...order, carId };
}
