import { errorText, required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf, record, number } from '@/api/fields';
import { holdSender } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { publicApi } from '@/api/request';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { useStoreDispatch } from '@/store';
import { getUserRequest } from '@/store/user';
import { PHONE_NUMBER_REGEX, ZIP_CODE_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

import { profileGaps } from '../more/submission';

const matches = listOf(record({ location: record({ lat: number, lng: number }, 'lat', 'lng') }, 'location'));

const atLeastThree = (text: string) => (text.length >= 3 && text.trim() !== '' ? '' : 'Required Field');

const rules = {
  additionalInfo: { sent: atLeastThree },
  address: { sent: atLeastThree },
  city: { sent: atLeastThree },
  state: {},
  zipCode: {
    accepts: digitsOnly,
    typed: rule('Pincode is required', ZIP_CODE_REGEX, 'Pincode is invalid'),
  },
  phone: {
    accepts: digitsOnly,
    typed: rule('Phone Number is required', PHONE_NUMBER_REGEX, 'Phone Number is invalid'),
  },
};

/** The address of the vehicle unless it's known, that of its seller. */
const initialTexts = (
  { additionalInfo, locationData = {} }: TabProps['listing'],
  { address, city, state, zipCode, number }: UserAccount,
) => ({
  additionalInfo,
  address: locationData.address || address,
  city: locationData.city || city,
  state: locationData.state || state,
  zipCode: String(locationData.zipCode || zipCode || ''),
  phone: number,
});

/** What a seller tells the operator about a listing that is to be reviewed. */
export function useReviewForm(
  { listing, user, save }: Pick<TabProps, 'listing' | 'user' | 'save'>,
  onSubmitted: () => void,
) {
  // A number that the profile has isn't asked for, whatever its form.
  const form = useForm(user.number ? { ...rules, phone: {} } : rules, initialTexts(listing, user));
  const dispatch = useStoreDispatch();

  const submission = useAction(
    async () => {
      const { additionalInfo, phone, ...place } = form.values();
      const address = [place.address, place.city, place.zipCode].join();
      const checkSender = holdSender();
      const [match] = required(matches(await publicApi.get('maps/geocoding', { address })));
      checkSender();
      if (!match) return errorToast('No Address Found');
      const gaps = profileGaps(user, place, phone);
      const sent = await save('submission', {
        location: { latitude: match.location.lat, longitude: match.location.lng },
        locationData: place,
        additionalInfo,
        ...(gaps && { user: gaps }),
      });
      const event = { data: { operation: 16, ...sent } };
      logEvent(SellEvents.SELL_CAR_CARFAX_NOT_CLAIMED, ScreenNames.SELL_CAR_UPLOAD_CONDITION, event);
      successToast('Successfully submitted for review');
      dispatch(getUserRequest());
      onSubmitted();
    },
    (error) => errorToast(errorText(error, 'message', SOMETHING_WENT_WRONG)),
  );
  return {
    fields: form.fields,
    busy: submission.busy,
    submit: () => form.check() && submission.run(),
  };
}
