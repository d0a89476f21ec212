import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { queryClient } from '@/api/queryClient';
import { orderDetails, orderPaymentStatus } from '@/api/orderReaders';
import type { CarListing, CarOrder, CarOrderDetails } from '@/api/records';
import { api } from '@/api/request';
import { useStore } from '@/store';
import { useFlip } from '@/store/useFlip';

interface OrderName {
  orderId: string;
  orderDate: string | number;
}

async function getOrder(name: { id: string; date: string | number }) {
  const reply = await api.get<{ Item?: unknown }>('buy/car', name);
  return required(orderDetails(reply?.Item));
}

export interface OrderChange {
  order?: Partial<CarOrder>;
  car?: Partial<CarListing>;
}

/** An order with its payment status, read again with each word from the server that something has changed. */
export function useOrder({ orderId, orderDate }: OrderName) {
  const email = useStore(({ user }) => user.user?.email);
  const name = { id: orderId, date: orderDate };
  const queryKey = ['order', email, orderId, orderDate];
  const order = useQuery({ queryKey, queryFn: () => getOrder(name), enabled: email !== undefined });
  const payment = useQuery({
    queryKey: [...queryKey, 'payment'],
    queryFn: async () => required(orderPaymentStatus(await api.get('payments/status/car', name))),
    enabled: order.data?.car !== undefined,
    meta: { errorToast: "Couldn't get status" },
  });

  const reload = () => queryClient.invalidateQueries({ queryKey });
  useFlip(({ orders }) => orders.refreshOrder, reload);

  /** Shows what the server has just taken. An answer that is on its way may be older than that: it's asked for anew. */
  const merge = async (change: OrderChange) => {
    const reading = queryClient.isFetching({ queryKey, exact: true }) > 0;
    await queryClient.cancelQueries({ queryKey, exact: true });
    queryClient.setQueryData<CarOrderDetails>(queryKey, (details) => details && withChange(details, change));
    if (reading) void reload();
  };

  return { order, payment, merge, look: () => getOrder(name) };
}

export type MergeOrder = ReturnType<typeof useOrder>['merge'];

const withChange = (details: CarOrderDetails, { order, car }: OrderChange): CarOrderDetails => ({
  ...details,
  order: { Item: { ...details.order.Item, ...order } },
  car: details.car?.Item ? { Item: { ...details.car.Item, ...car } } : details.car,
});
