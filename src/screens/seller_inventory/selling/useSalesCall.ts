import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { SellerCar, UserAccount } from '@/api/records';
import { requestCall } from '@/kits/calls/requestCall';
import { errorToast, successToast } from '@/utils/toasts';
import { useRowAction } from '@/utils/useRowAction';

/** Has the server ring a sales agent and the seller of a car. */
export function useSalesCall(agent: UserAccount) {
  const call = useRowAction<{ id: string; car: SellerCar }>(
    async ({ id, car }) => {
      await requestCall({
        agentNumber: agent.number,
        customerNumber: car.number,
        type: 'sale_car',
        vin: car.vin,
        carId: id,
        email: agent.email,
      });
      successToast('Call Initated Successfully');
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return { isCalling: call.isBusy, onCall: (car: SellerCar) => call.run({ id: car.carId, car }) };
}
