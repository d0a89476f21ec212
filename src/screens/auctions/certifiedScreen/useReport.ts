import { useRef, useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarCertification, SellerCar } from '@/api/records';
import { fetchCertification } from '@/kits/certification/useCertification';
import { errorToast } from '@/utils/toasts';
import { useRowAction } from '@/utils/useRowAction';
import { useStillHere } from '@/utils/useStillHere';

/** The certifier's report on the car that was pressed last. */
export function useReport() {
  const [opened, setOpened] = useState<{ car: SellerCar; report: CarCertification }>();
  const chosen = useRef('');
  const isHere = useStillHere();
  const isWanted = (id: string) => chosen.current === id && isHere();

  const fetch = useRowAction<{ id: string; car: SellerCar }>(
    async ({ id, car }) => {
      const report = await fetchCertification(id);
      if (!isWanted(id)) return;
      if (report) setOpened({ car, report });
      else errorToast('No report yet');
    },
    (_, { id }) => isWanted(id) && errorToast(SOMETHING_WENT_WRONG),
  );

  return {
    opened,
    close: () => setOpened(undefined),
    isBusy: fetch.isBusy,
    show: (car: SellerCar) => {
      chosen.current = car.carId;
      fetch.run({ id: car.carId, car });
    },
  };
}
