import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import { plan } from '@/api/records/plans';
import { api } from '@/api/request';
import { useStore } from '@/store';

import type { PlanKind } from './entitlements';

/** The plans of one kind, in the order to show. They are asked for anew when the user's own plan has changed. */
export function usePlans(subType: PlanKind) {
  const currentPlan = useStore((state) => state.user.user?.subscriptionType);
  return useQuery({
    queryKey: ['plans', subType, currentPlan],
    queryFn: async () => {
      const reply = await api.get('subscriptions', { subType });
      return required(listOf(plan)(reply.data?.list));
    },
    placeholderData: keepPreviousData,
  });
}
