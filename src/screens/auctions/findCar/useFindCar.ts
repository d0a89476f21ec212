import { useState } from 'react';

import { errorText, requiredList } from '@/api/errors';
import { listOf } from '@/api/fields';
import { carListing } from '@/api/readers';
import type { CarListing } from '@/api/records';
import { api } from '@/api/request';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { errorToast } from '@/components/overlays/toasts';
import { numberRules } from '@/kits/listing/vehicle';
import { useStillHere } from '@/shell/useStillHere';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

/** Finds a listed car by its number plate. Whoever comes back to the screen starts with the next one. */
export function useFindCar() {
  const number = useField(numberRules);
  const [car, setCar] = useState<CarListing>();
  const isHere = useStillHere();

  const search = useAction(
    async () => {
      if (!number.check()) return;
      const query = { vin: number.value, type: 'system' };
      const { Item } = await api.get<{ Item?: unknown }>('car/vin', query);
      const [found] = requiredList(listOf(carListing)(Item));
      if (!isHere()) return;
      setCar(found);
      if (!found) number.setError('No car with this number');
    },
    (error) => errorToast(errorText(error, 'error')),
  );

  const clear = () => {
    number.reset('');
    setCar(undefined);
  };
  useRefetchOnFocus(clear);

  return { number, car, setCar, clear, searching: search.busy, search: search.run };
}
