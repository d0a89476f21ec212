import type { AuctionEvent } from '@/api/records';

/** Whether the user has to pay before bidding. An event whose visitors aren't known asks nobody. */
export const mustPayEntry = (
  { users, entryAmount }: Pick<AuctionEvent, 'users' | 'entryAmount'>,
  email: string | undefined,
) => Boolean(users && email && !users.includes(email) && Number(entryAmount) > 0);
