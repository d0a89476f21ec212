import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { bankAccounts } from '@/api/records/purchase';
import { api } from '@/api/request';
import { useStore } from '@/store';
import { accountsKey } from '@/store/payments';
import { useFlip } from '@/store/useFlip';

export async function getVirtualAccounts() {
  const { Items } = await api.get('payments/account');
  return bankAccounts(Items) ?? [];
}

/**
 * The user's virtual bank accounts, and whether the form for a new one is open beside them. The list is asked for
 * anew when that form opens or closes, when the user record changes, and when the server tells of a new account.
 */
export function useVirtualAccounts() {
  const user = useStore((state) => state.user.user);
  const [adding, setAdding] = useState(false);
  const accounts = useQuery({
    queryKey: [...accountsKey, user?.userId],
    queryFn: getVirtualAccounts,
    enabled: user !== null,
  });

  const { refetch } = accounts;
  useEffect(() => {
    if (user) void refetch();
  }, [user, adding, refetch]);
  useFlip(
    ({ payments }) => payments.refreshAccount,
    () => void refetch(),
  );

  return { accounts, adding, setAdding };
}
