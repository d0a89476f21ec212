import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { errorText, required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { CarListing } from '@/api/records';
import { carListing } from '@/api/records/car';
import { api } from '@/api/request';
import { numberRules } from '@/kits/listing/vehicle';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

/** Finds a listed car by its number plate. Whoever comes back to the screen starts with the next one. */
export function useFindCar() {
  const number = useField(numberRules);
  const [car, setCar] = useState<CarListing>();
  const navigation = useNavigation();

  const search = useAction(
    async () => {
      const query = { vin: number.value, type: 'system' };
      const { Item } = await api.get('car/vin', query);
      return required(listOf(carListing)(Item))[0];
    },
    (error) => errorToast(errorText(error, 'error')),
    (found) => {
      setCar(found);
      if (!found) number.setError('No car with this number');
    },
  );

  const clear = () => {
    number.reset('');
    setCar(undefined);
  };
  const startAnew = useEffectEvent(clear);
  useEffect(() => navigation.addListener('focus', () => startAnew()), [navigation]);

  return { number, car, setCar, clear, searching: search.busy, search: () => number.check() && search.run() };
}
