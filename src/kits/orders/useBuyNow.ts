import { useNavigation } from '@react-navigation/native';

import { errorText } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { navigate } from '@/shell/navigation';
import { store } from '@/store';
import { getCarByIdRequest } from '@/store/cars';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { startCheckout } from './saveCheckout';

/** The button that begins to buy a car, and then leads to its checkout. */
export function useBuyNow({ carId, price }: Pick<CarListing, 'carId' | 'price'>) {
  const { isFocused } = useNavigation();
  return useAction(
    () => startCheckout(carId, price?.buy_now_price),
    (error) => {
      // Somebody else may have bought it meanwhile.
      store.dispatch(getCarByIdRequest(carId));
      if (isFocused()) errorToast(errorText(error, 'error', 'Unable to buy'));
    },
    (resumeId) => navigate('Buy', { carId, resumeId }),
  );
}
