import { useQuery } from '@tanstack/react-query';

import { queryClient, showTaken } from '@/api/queryClient';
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

  useFlip(
    ({ orders }) => orders.refreshOrder,
    () => queryClient.invalidateQueries({ queryKey }),
  );

  const merge = (withChange: (details: Details) => Details) => showTaken(queryKey, withChange);
  return { order, queryKey, merge };
}
