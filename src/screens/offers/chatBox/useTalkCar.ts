import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { carListing } from '@/api/readers';
import { publicApi } from '@/api/request';

import type { CarTalk } from './carChat';

/** What the chat needs to know of its car: the plans that it holds, its number, and whether it can still be had. */
export function useTalkCar({ carId, messages }: CarTalk, errorToast?: string) {
  const sales = messages.filter(({ type }) => type === 'sold').length;
  return useQuery({
    queryKey: ['car of a talk', carId, sales],
    queryFn: async () => {
      const query = { id: carId, fields: 'vin,badges,certifier,status,attributes' };
      const { Item } = await publicApi.get<{ Item?: object }>('car', query);
      return required(carListing({ ...required(Item), carId }));
    },
    // A sale has the car read again; meanwhile the chat stays as it is.
    placeholderData: (before) => before,
    meta: { errorToast },
  });
}

export type TalkCar = ReturnType<typeof useTalkCar>;
