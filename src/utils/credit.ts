type Credit = 'unknown' | 'declined' | 'approved';

/** What a user may borrow: the number 0 means that nobody has looked yet, the text "0" that the answer was no. */
export function creditOf(user?: { creditLimit?: number | string } | null): Credit {
  if (Number(user?.creditLimit) > 0) return 'approved';
  return user?.creditLimit === '0' ? 'declined' : 'unknown';
}
