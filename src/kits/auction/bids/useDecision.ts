import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { sendAndLook } from '@/api/lostAnswer';
import type { BidSummary } from '@/api/records';
import { api } from '@/api/request';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface Decision {
  carId: string;
  /** What becomes of the highest bid. */
  accept: boolean;
}

/**
 * The owner's word on the highest bid. It can't be taken back: after a failure the bidding is read again before the
 * buttons return. `readAgain` gives the word that the server has by now.
 */
export const useDecision = (
  decided: (decision: Decision) => void,
  readAgain: (carId: string) => Promise<BidSummary['sellerAgreed']>,
) =>
  useAction(
    async (decision: Decision) => {
      const { carId, accept } = decision;
      const word = accept ? 'Yes' : 'No';
      await sendAndLook(
        () => api.patch('car/bid', { sellerAgreed: accept ? 1 : 0 }, { id: carId }),
        async () => (await readAgain(carId)) === word,
      );
      decided(decision);
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
