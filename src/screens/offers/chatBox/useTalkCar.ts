import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { carListing } from '@/api/records/car';
import { publicApi } from '@/api/request';
import { ScreenNames, useLoadEvent } from '@/shell/analytics';

import type { CarTalk } from './settings';

const FIELDS = 'vin,badges,certifier,status,attributes,location,locationData';

/** What the chat needs to know of its car: its plans and number, whether it can still be had, and where it stands. */
export function useTalkCar({ carId, messages }: CarTalk, errorToast?: string) {
  const sales = messages.filter(({ type }) => type === 'sold').length;
  const hasDrive = messages.some(({ type }) => type === 'schedule');
  useLoadEvent(hasDrive, 'get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id: carId });
  return useQuery({
    queryKey: ['car of a talk', carId, sales],
    queryFn: async () => {
      const query = { id: carId, fields: FIELDS };
      const { Item } = await publicApi.get('car', query);
      return required(carListing({ ...required(Item), carId }));
    },
    // A sale has the car read again; meanwhile the chat stays as it is.
    placeholderData: (before) => before,
    meta: { errorToast },
  });
}

export type TalkCar = ReturnType<typeof useTalkCar>;
