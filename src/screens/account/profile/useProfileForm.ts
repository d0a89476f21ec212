import type { UserAccount } from '@/api/records';
import { useForm } from '@/utils/useForm';

import { profile } from '../formRules';
import { shownEmail, shownNumber } from './record';

/** The form as the record stood when the screen opened; later changes of the record don't touch it. */
export function useProfileForm(user: Partial<UserAccount>) {
  const isDealer = user.role === 'dealer';
  const form = useForm(
    { ...profile, email: {}, dealerName: isDealer ? profile.dealerName : {} },
    { ...user, phone: shownNumber(user), email: shownEmail(user) },
  );
  const changes = (): Partial<UserAccount> => {
    const { phone, email, ...fields } = form.values();
    return { ...fields, emailTwo: email, number: user.number };
  };
  return { isDealer, fields: form.fields, check: form.check, changes };
}
