import { required, requiredList } from '@/api/errors';
import type { OrderSummary } from '@/api/records';
import { api } from '@/api/request';

interface NewOrderName {
  orderId: string;
  orderDate: string | number;
}

export async function orderOf(carId: string): Promise<NewOrderName | undefined> {
  const orders = requiredList(await api.get<OrderSummary[]>('buy/user', { date: Date.now() }));
  const order = orders.find((row) => row.carId === carId);
  return order && { orderId: order.orderId, orderDate: order.date };
}

/**
 * Sends a purchase, unless it has gone through already: an answer can get lost when the server has done its part, and
 * the app may have been closed since. So the user's orders are asked before each try, and again after one that failed.
 */
export async function buyOnce(path: string, purchase: { carId: string }): Promise<NewOrderName> {
  const known = await orderOf(purchase.carId);
  if (known) return known;
  try {
    const { orderId, orderDate } = await api.post<Partial<NewOrderName>>(path, purchase);
    return { orderId: required(orderId), orderDate: required(orderDate) };
  } catch (error) {
    const placed = await orderOf(purchase.carId).catch(() => undefined);
    if (placed) return placed;
    throw error;
  }
}
