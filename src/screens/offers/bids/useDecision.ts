import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { api } from '@/api/request';
import { errorToast } from '@/components/overlays/toasts';
import { useAction } from '@/utils/useAction';

export interface Decision {
  carId: string;
  /** What becomes of the highest bid. */
  accept: boolean;
}

/** The owner's word on the highest bid. It can't be taken back. */
export const useDecision = (decided: (decision: Decision) => void) =>
  useAction(
    async (decision: Decision) => {
      await api.patch('car/bid', { sellerAgreed: decision.accept ? 1 : 0 }, { id: decision.carId });
      decided(decision);
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
