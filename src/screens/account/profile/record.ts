import type { UserAccount } from '@/api/records';

/** Stands in the record of an account without a phone. */
const NO_NUMBER = '123456789';

export const shownNumber = ({ number = '' }: Partial<UserAccount>) => (number === NO_NUMBER ? '' : number);

/** An account made by phone has a made-up address, which is nothing to show. */
export const shownEmail = ({ email, emailTwo = '' }: Partial<UserAccount>) =>
  !email || email.includes('guest') ? emailTwo : email;

/** "image/jpeg; …" gives ".jpeg". */
export const photoKey = (email: string, type: string) =>
  `userimages/${email}/profile${Date.now()}.${type.split(';')[0]?.split('/')[1]}`;
