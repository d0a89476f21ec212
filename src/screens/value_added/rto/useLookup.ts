import { errorText } from '@/api/errors';
import { askRegistration } from '@/kits/cars/registration';
import { payFor } from '@/kits/plans/startPayment';
import { navigate } from '@/shell/navigation';
import { store } from '@/store';
import { getRcDetailsAction } from '@/store/payments';
import { purchaseDelivered } from '@/store/purchases';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

/** The first answer is free and comes at once. Later ones are paid for, and come with the news of the payment. */
export function useLookup(onAnswered: () => void) {
  const isHere = useStillHere();
  return useAction(
    async (vin: string) => {
      const purchase = { type: 'rc_amount', vin };
      // Also while money is on its way: once it has arrived, this is the answer, though nobody may have heard so.
      const reply = await askRegistration(vin);
      if (reply.kycResult) {
        store.dispatch(purchaseDelivered(purchase));
        if (isHere()) navigate('RTODetails', reply.kycResult);
        // The free answer comes once only: it waits for the user to come back.
        else store.dispatch(getRcDetailsAction(reply));
      } else if (reply.base64Encoded && reply.checksum && !(await payFor(purchase, reply))) {
        return errorToast("This lookup can't be paid for here");
      }
      onAnswered();
    },
    (error) => errorToast(errorText(error, 'Error', "Couldn't get details")),
  );
}
