import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { carListing } from '@/api/readers';
import { publicApi } from '@/api/request';

interface CarPlansOptions {
  enabled: boolean;
  errorToast?: string;
}

/** What the chat needs to know of its car: the plans that it holds and its number. */
export const useCarPlans = (carId: string, { enabled, errorToast }: CarPlansOptions) =>
  useQuery({
    queryKey: ['car plans', carId],
    queryFn: async () => {
      const query = { id: carId, fields: 'vin,badges,certifier' };
      const { Item } = await publicApi.get<{ Item?: object }>('car', query);
      return required(carListing({ ...required(Item), carId }));
    },
    enabled,
    meta: { errorToast },
  });
