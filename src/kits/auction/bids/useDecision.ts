import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { errorToast } from '@/components/overlays/toasts';
import { useAction } from '@/utils/useAction';

interface Decision {
  carId: string;
  /** What becomes of the highest bid. */
  accept: boolean;
}

/**
 * The owner's word on the highest bid. It can't be taken back: after a failure the bidding is read again before the
 * buttons return, as the server may have taken it all the same.
 */
export const useDecision = (decided: (decision: Decision) => void, readAgain: () => Promise<unknown>) =>
  useAction(
    async (decision: Decision) => {
      try {
        await api.patch('car/bid', { sellerAgreed: decision.accept ? 1 : 0 }, { id: decision.carId });
      } catch (error) {
        await readAgain();
        throw error;
      }
      decided(decision);
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
