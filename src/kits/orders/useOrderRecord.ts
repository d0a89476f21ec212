import { useQuery } from '@tanstack/react-query';

import { queryClient } from '@/api/queryClient';
import { useStore } from '@/store';
import { useFlip } from '@/store/useFlip';

interface OrderName {
  orderId: string;
  /** The two name an order together. */
  date: string | number;
}

/**
 * The record of an order on which several people walk through their steps, read again with each word from the server
 * that something has changed.
 */
export function useOrderRecord<Details>(
  kind: 'order' | 'serviceOrder',
  { orderId, date }: OrderName,
  read: () => Promise<Details>,
) {
  const email = useStore(({ user }) => user.user?.email);
  const queryKey = [kind, email, orderId, String(date)];
  const order = useQuery({ queryKey, queryFn: read, enabled: email !== undefined });

  const reload = () => queryClient.invalidateQueries({ queryKey });
  useFlip(({ orders }) => orders.refreshOrder, reload);

  /** Shows what the server has just taken. An answer that is on its way may be older than that: it's asked for anew. */
  const merge = async (withChange: (details: Details) => Details) => {
    const reading = queryClient.isFetching({ queryKey, exact: true }) > 0;
    await queryClient.cancelQueries({ queryKey, exact: true });
    queryClient.setQueryData<Details>(queryKey, (details) => details && withChange(details));
    if (reading) void reload();
  };

  return { order, queryKey, merge };
}
