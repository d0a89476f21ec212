import { useNavigation } from '@react-navigation/native';

import { errorText } from '@/api/errors';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { resetTab } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { isSignedIn } from '@/store/session';
import { getResumeBuyRequest } from '@/store/ui';
import { useAction } from '@/utils/useAction';

import { buyOnce } from './buyOnce';

interface Outcomes {
  bought?: () => void;
  refused?: () => void;
}

/** Buys a car and leads to its order. */
export function usePurchase(path: 'buy/car' | 'buy/car/dealer', { bought, refused }: Outcomes = {}) {
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const email = useStore(({ user }) => user.user?.email) ?? '';

  return useAction(
    async (purchase: { carId: string }) => {
      const order = await buyOnce(path, purchase);
      if (!isSignedIn(email)) return;
      bought?.();
      dispatch(getResumeBuyRequest());
      successToast('Car Purchased!');
      // Whoever went elsewhere meanwhile stays there; the order is in their list.
      if (navigation.isFocused()) resetTab('Browse', { name: 'Browse' }, { name: 'NewOrder', params: order });
    },
    (error) => {
      if (!isSignedIn(email)) return;
      errorToast(errorText(error, 'error', 'Something Went Wrong!'));
      refused?.();
    },
  );
}
