import { digitsOnly, useField } from '@/utils/useField';

const TOO_LOW = 'Ending bid price should be greater than starting bid price.';

/** Nobody bids from 0, and many records hold it for "none". */
const withoutZero = (text: string) => (Number(text) === 0 ? '' : text);

/** Where the bids for a car start, and at which one its seller would be content. */
export function useBidRange(from?: number | string, to?: number | string) {
  const digits = { accepts: digitsOnly, keeps: withoutZero, follows: true };
  const start = useField({
    ...digits,
    initial: withoutZero(String(from ?? '')),
    sent: (text) => (text ? '' : 'Enter a bid value.'),
  });
  const isTooLow = (end: string) => start.value !== '' && Number(end) <= Number(start.value);
  const end = useField({
    ...digits,
    initial: withoutZero(String(to ?? '')),
    typed: (text) => (text && isTooLow(text) ? TOO_LOW : ''),
    sent: (text) => (text ? (isTooLow(text) ? TOO_LOW : '') : 'Required Field'),
  });
  return {
    start,
    end,
    reset: (from?: number | string, to?: number | string) => {
      start.reset(withoutZero(String(from ?? '')));
      end.reset(withoutZero(String(to ?? '')));
    },
  };
}
