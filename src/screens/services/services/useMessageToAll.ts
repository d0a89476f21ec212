import { errorText } from '@/api/errors';
import { isRefusal } from '@/api/lostAnswer';
import type { ServiceSearchHit } from '@/api/records';
import { api } from '@/api/request';
import { getNetworkState } from '@/platform/network';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate, openTab } from '@/shell/navigation';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

/** How many are written to at once. */
const MOST = 10;

/** One message to the first services of a row. */
export function useMessageToAll(services: ServiceSearchHit[]) {
  const isStillHere = useStillHere();
  return useAction(
    async () => {
      if (!(await getNetworkState()).connected) return errorToast('No Internet Connection');
      const serviceIds = services.slice(0, MOST).map(({ _id, _source }) => ({ id: _source.id ?? _id }));
      await api.post('services/offer', { serviceIds });
      logEvent('send_offers_mobile_click', ScreenNames.SERVICES_HOME, { serviceIds });
      successToast('Offers Sent Successfully!');
      if (isStillHere()) openTab('MyVehiclesStack');
    },
    (error) => {
      if (isRefusal(error)) return errorToast(errorText(error, 'message'));
      // An older talk with a provider looks like a new one: only the user can tell what has arrived.
      errorToast('Your messages may have been sent', 'Please check your offers before you send them again');
      if (isStillHere()) navigate('Offers', { view: 'services' });
    },
  );
}
