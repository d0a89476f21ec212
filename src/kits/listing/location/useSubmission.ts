import { useState } from 'react';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { placeParts, type MapAddress } from '@/api/places';
import { pickedPlace, type PickedAddress } from '@/components/media/useMapAddress';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

/** A place as listings hold it; nothing where it has no city, state or postal code. */
export function listedPlace(picked: MapAddress) {
  const place = { address: picked.formatted_address, ...placeParts(picked) };
  return place.city && place.state && place.zipCode ? place : undefined;
}

/**
 * Sends a listing to the operator for review, with the place that was picked on the map. `fieldsAt` makes of the place
 * what is sent; nothing, where no listing can be.
 */
export function useSubmission<Fields>(
  fieldsAt: (picked: MapAddress) => Fields | undefined,
  send: (fields: Fields) => Promise<unknown>,
  onSubmitted: () => void,
) {
  const [place, setPlace] = useState<PickedAddress>({ data: null, text: '' });
  const submission = useAction(
    async (fields: Fields) => {
      await send(fields);
      successToast('Successfully submitted for review');
      onSubmitted();
    },
    (error) => errorToast(errorText(error, 'message', SOMETHING_WENT_WRONG)),
  );

  const submit = () => {
    const picked = pickedPlace(place);
    const fields = picked && fieldsAt(picked);
    if (fields) submission.run(fields);
    else errorToast('Please pick correct location');
  };
  return { place, setPlace, submit, busy: submission.busy };
}
