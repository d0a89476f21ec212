import { useState } from 'react';

import { errorText } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { updateListing, type Changes, type Sent } from '@/api/updateListing';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useRowAction } from '@/utils/useRowAction';

/** What the actions need of a car, whichever list it stands in. */
export type ListedCar = Pick<CarListing, 'carId' | 'visible' | 'certifier' | 'seller_id'>;

const changes = {
  visibility: {
    done: 'Status Updated',
    failed: (error: unknown) => errorText(error, 'message', "Couldn't update status"),
    event: 'activate_car_selling_mobile_click',
  },
  sold: {
    done: 'Car Unlisted Successfully',
    failed: (error: unknown) => errorText(error, 'message'),
    event: 'unlist_car_selling_mobile_click',
  },
  certification: {
    done: 'Certifier Updated',
    failed: (error: unknown) => errorText(error, 'message'),
    event: undefined,
  },
};

interface Change {
  /** The car's. */
  id: string;
  part: keyof typeof changes;
  fields: Sent<'car'>;
}

export type ListingActions = ReturnType<typeof useListingActions>;

/**
 * What sellers and staff do with a listing from its card. The cards call it, `ListingDialogs` shows what it asks, and
 * `onChanged` gets what has changed in the car.
 */
export function useListingActions(onChanged: (changes: Changes['car']) => void) {
  const [dialog, setDialog] = useState<{ kind: 'sold' | 'certifier' | 'leads'; car: ListedCar }>();

  const change = useRowAction<Change>(
    async ({ id, part, fields }) => {
      onChanged(await updateListing('car', id, part, fields));
      successToast(changes[part].done);
      const { event } = changes[part];
      if (event) logEvent(event, ScreenNames.MY_VEHICLES_SELLING, { carId: id });
      // The user may have closed the dialog and opened it for another car.
      if (part !== 'visibility') setDialog((open) => (open?.car.carId === id ? undefined : open));
    },
    (error, { part }) => errorToast(changes[part].failed(error)),
  );

  return {
    dialog,
    closeDialog: () => setDialog(undefined),
    isBusy: change.isBusy,
    toggleVisible: ({ carId, visible }: ListedCar) =>
      change.run({
        id: carId,
        part: 'visibility',
        fields: { status: visible ? 'CAR_REVIEW_SUBMIT' : 'CAR_ONLINE', visible: !visible },
      }),
    askSold: (car: ListedCar) => setDialog({ kind: 'sold', car }),
    markSold: (id: string, soldText: string, soldReason: number) =>
      change.run({ id, part: 'sold', fields: { soldText, soldReason } }),
    askCertifier: (car: ListedCar) => setDialog({ kind: 'certifier', car }),
    /** Without one, the server chooses. */
    assignCertifier: (id: string, certifier?: string) =>
      change.run({ id, part: 'certification', fields: { certifier } }),
    chooseLeads: (car: ListedCar) => setDialog({ kind: 'leads', car }),
  };
}
