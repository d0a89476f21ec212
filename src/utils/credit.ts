type Credit = 'unknown' | 'declined' | 'approved';

/** What a user may borrow: the number 0 means that nobody has looked yet, a text like "0" or "0.00" that the answer was no. */
export function creditOf(user?: { creditLimit?: number | string } | null): Credit {
  const limit = user?.creditLimit;
  if (Number(limit) > 0) return 'approved';
  return limit && Number(limit) === 0 ? 'declined' : 'unknown';
}
