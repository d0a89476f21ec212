import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { errorText } from '@/api/errors';
import { isRefusal } from '@/api/lostAnswer';
import { buyOnce, newOrder } from '@/kits/orders/purchase/buyOnce';
import { finishIn } from '@/shell/navigation';
import { useStoreDispatch } from '@/store';
import { getCarByIdRequest } from '@/store/cars';
import { getResumeBuyRequest } from '@/store/ui';
import { serverTime } from '@/utils/clock';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface Outcomes {
  bought?: () => void;
  refused?: () => void;
}

/** Buys a car and leads to its order. */
export function usePurchase(path: 'buy/car' | 'buy/car/dealer', { bought, refused }: Outcomes = {}) {
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const [opened] = useState(serverTime);

  return useAction(
    async (purchase: { carId: string }) => {
      const order = await buyOnce(path, purchase).catch(async (error: unknown) => {
        // The car may be sold to this very buyer, who has paid in another tab meanwhile.
        const paid =
          isRefusal(error) && (await newOrder(purchase.carId, { since: opened }).catch(console.warn));
        if (!paid) throw error;
        return paid;
      });
      bought?.();
      dispatch(getResumeBuyRequest());
      dispatch(getCarByIdRequest(purchase.carId));
      successToast('Car Purchased!');
      // Whoever went elsewhere meanwhile stays there; the order is in their list.
      if (navigation.isFocused()) finishIn('Browse', { name: 'Browse' }, { name: 'NewOrder', params: order });
    },
    (error, { carId }) => {
      // Somebody else may have bought it, and the page of the car still offers it.
      dispatch(getCarByIdRequest(carId));
      errorToast(errorText(error, 'error', 'Something Went Wrong!'));
      refused?.();
    },
  );
}
