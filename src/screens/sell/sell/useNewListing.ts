import { useState } from 'react';

import { errorText } from '@/api/errors';
import type { VehicleType } from '@/api/records';
import {
  createListing,
  findVehicle,
  isListed,
  nothingChosen,
  numberRules,
  type Vehicle,
} from '@/kits/listing/vehicle';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';
import { useStillHere } from '@/utils/useStillHere';

/** What kind of vehicle it is; the screen keeps it for who comes back. */
export interface TypeChoice {
  vehicleType: VehicleType;
  setVehicleType: (type: VehicleType) => void;
}

/** The vehicle that is to be sold: found by its number, or picked from lists. `scanned` is what the camera has read. */
export function useNewListing(scanned: string, { vehicleType, setVehicleType }: TypeChoice) {
  const user = useStore((state) => state.user.user);
  const number = useField({ ...numberRules, initial: scanned });
  const [byHand, setByHand] = useState(false);
  const [chosen, setChosen] = useState(nothingChosen);
  /** While there is one, it's on view with what its listing needs. */
  const [vehicle, setVehicle] = useState<Vehicle>();
  const isHere = useStillHere();

  const search = useAction(
    async () => {
      const vin = number.value;
      const answer = byHand ? (await isListed(vin)) || chosen : await findVehicle(vin);
      if (!isHere()) return;
      if (answer === true) return errorToast('Car Already in Inventory');
      setVehicle(answer);
      const event = byHand ? { vin } : { vin, vehicleType };
      logEvent(`${SellEvents.SELL_SEARCH_CAR}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, event);
    },
    (error) => {
      if (!isHere()) return;
      if (!byHand) return setByHand(true);
      errorToast(errorText(error, 'error'));
      setVehicle(chosen);
    },
  );

  const upload = useAction(
    async () => {
      if (!user) return errorToast('Need To Login First!');
      const { userId } = user;
      const vin = number.value;
      const carId = await createListing({ vin, userId, vehicleType, chosen: byHand ? chosen : undefined });
      successToast('Vehicle Upload Initiated');
      const event = { userId, vin, vehicleType };
      logEvent(`${SellEvents.SELL_UPLOAD_CAR}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, event);
      return carId;
    },
    (error) => errorToast(errorText(error, 'error')),
    (carId) => {
      if (!carId) return;
      setVehicle(undefined);
      navigate('CarUpload', { carId });
    },
  );

  const busy = search.busy || upload.busy;
  const backToNumber = () => {
    setByHand(false);
    setChosen(nothingChosen);
  };
  const chooseType = (type: VehicleType) => {
    setVehicleType(type);
    setChosen(nothingChosen);
  };
  const startAnew = () => {
    number.reset('');
    setVehicleType('car');
    backToNumber();
    setVehicle(undefined);
  };

  return {
    number,
    chooseType,
    byHand,
    backToNumber,
    chosen,
    setChosen,
    vehicle,
    hideVehicle: () => setVehicle(undefined),
    startAnew,
    search,
    upload,
    busy,
  };
}
