import type { UserAccount } from '@/api/records';
import { checkAll, useField } from '@/utils/useField';

import { profile } from '../formRules';
import { shownEmail, shownNumber } from './record';

/** The form as the record stood when the screen opened; later changes of the record don't touch it. */
export function useProfileForm(user: Partial<UserAccount>) {
  const isDealer = user.role === 'dealer';
  const firstName = useField({ ...profile.firstName, initial: user.firstName });
  const lastName = useField({ ...profile.lastName, initial: user.lastName });
  const dealerName = useField({ ...profile.dealerName, initial: user.dealerName });
  const phone = useField({ ...profile.phone, initial: shownNumber(user) });
  const email = useField({ initial: shownEmail(user) });
  const address = useField({ ...profile.address, initial: user.address });
  const city = useField({ ...profile.city, initial: user.city });
  const state = useField({ ...profile.state, initial: user.state });
  const zipCode = useField({ ...profile.zipCode, initial: user.zipCode });

  return {
    isDealer,
    firstName,
    lastName,
    dealerName,
    phone,
    email,
    address,
    city,
    state,
    zipCode,
    check: () =>
      checkAll(firstName, lastName, phone, address, city, state, zipCode, ...(isDealer ? [dealerName] : [])),
    changes: (): Partial<UserAccount> => ({
      firstName: firstName.value,
      lastName: lastName.value,
      dealerName: dealerName.value,
      address: address.value,
      city: city.value,
      state: state.value,
      zipCode: zipCode.value,
      emailTwo: email.value,
      number: user.number,
    }),
  };
}
