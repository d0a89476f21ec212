import { required, requiredList } from '@/api/errors';
import { label, listOf, moment, text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import { orderSummary } from '@/api/records/purchase';
import { api } from '@/api/request';

interface NewOrderName {
  orderId: string;
  orderDate: string | number;
}

/** The user's last order of this car; with a time, only one that was placed since. */
export async function orderOf(carId: string, since = 0): Promise<NewOrderName | undefined> {
  const orders = requiredList(listOf(orderSummary)(await api.get('buy/user', { date: Date.now() })));
  const order = orders.find((row) => row.carId === carId && (moment(row.date) ?? 0) >= since);
  return order && { orderId: order.orderId, orderDate: order.date };
}

/** Sends a purchase once, though its answer may get lost, and the app be closed before anybody tries again. */
export const buyOnce = (path: string, purchase: { carId: string }) =>
  sendOnce(
    // Of the purchase itself nothing may be kept: it holds the card.
    [path, purchase.carId],
    async (): Promise<NewOrderName> => {
      const { orderId, orderDate } = await api.post<Partial<NewOrderName>>(path, purchase);
      return { orderId: required(text(orderId)), orderDate: required(label(orderDate)) };
    },
    (since) => orderOf(purchase.carId, since),
    { outlivesApp: true },
  );
