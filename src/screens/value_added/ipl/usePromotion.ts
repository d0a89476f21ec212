import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { asIs, listOf, text } from '@/api/fields';
import type { UserAccount } from '@/api/records';
import { referralTiers } from '@/api/records/plans';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { mergeUser } from '@/store/session';

/** The user's own code, which the server makes when it is first asked for, and what the code has brought so far. */
export function usePromotion(user: UserAccount | null) {
  const code = user?.promotionCode ?? '';

  const creation = useQuery({
    queryKey: ['promotion code', user?.userId],
    enabled: user !== null && code === '',
    queryFn: async () => {
      const reply = await api.patch('user', { type: 'iplPromoCode' });
      // An empty one would be asked for again at once.
      const promotionCode = required(text(reply.promotionCode) || undefined);
      if (user) mergeUser(user.email, { promotionCode });
      return promotionCode;
    },
  });
  const cars = useQuery({
    queryKey: ['promoted cars', code],
    enabled: code !== '',
    queryFn: async () => listOf(asIs)((await api.get('cars/iplPromo', { code })).cars) ?? [],
  });
  const tiers = useQuery({
    queryKey: ['referral tiers', user?.userId],
    enabled: user !== null,
    queryFn: async () => {
      const reply = await api.get('subscriptions', { subType: 'ipl' });
      return required(referralTiers(reply.data?.list));
    },
  });

  const isUnknown = [creation, cars, tiers].some(({ isError, data }) => isError && data === undefined);

  /** What has failed is asked for again too. */
  const refresh = async () => {
    if (!user) return;
    await Promise.all([(code === '' ? creation : cars).refetch(), tiers.isError && tiers.refetch()]);
  };
  useRefetchOnFocus(refresh);
  return { code, count: cars.data?.length ?? 0, tiers: tiers.data ?? [], isUnknown, refresh };
}
