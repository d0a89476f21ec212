import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import type { CarListing, CarOrder, CarOrderDetails } from '@/api/records';
import { orderDetailsOf, orderPaymentStatus } from '@/api/records/purchase';
import { api } from '@/api/request';
import { useOrderRecord } from '@/kits/orders/useOrderRecord';

interface OrderName {
  orderId: string;
  orderDate: string | number;
}

async function getOrder({ orderId, orderDate: date }: OrderName) {
  const reply = await api.get('buy/car', { id: orderId, date });
  return required(orderDetailsOf({ orderId, date })(reply.Item));
}

interface OrderChange {
  order?: Partial<CarOrder>;
  car?: Partial<CarListing>;
}

/** An order with its payment status. */
export function useOrder(name: OrderName) {
  const { orderId, orderDate: date } = name;
  const look = () => getOrder(name);
  const { order, queryKey, merge } = useOrderRecord('order', { orderId, date }, look);
  const payment = useQuery({
    queryKey: [...queryKey, 'payment'],
    queryFn: async () =>
      required(orderPaymentStatus(await api.get('payments/status/car', { id: orderId, date }))),
    enabled: order.data?.car !== undefined,
    meta: { errorToast: "Couldn't get status" },
  });

  return {
    order,
    payment,
    merge: (change: OrderChange) => merge((details) => withChange(details, change)),
    look,
  };
}

export type MergeOrder = ReturnType<typeof useOrder>['merge'];

const withChange = (details: CarOrderDetails, { order, car }: OrderChange): CarOrderDetails => ({
  ...details,
  order: { Item: { ...details.order.Item, ...order } },
  car: details.car?.Item ? { Item: { ...details.car.Item, ...car } } : details.car,
});
