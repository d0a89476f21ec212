import { errorText } from '@/api/errors';
import type { ServiceSearchHit } from '@/api/records';
import { api } from '@/api/request';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { openTab } from '@/shell/navigation';
import { useStillHere } from '@/utils/useStillHere';
import { begunAfter } from '@/store/begunAfter';
import { useAction } from '@/utils/useAction';

/** How many are written to at once. */
const MOST = 10;

/** One message to the first services of a row. */
export function useMessageToAll(services: ServiceSearchHit[]) {
  const isStillHere = useStillHere();
  return useAction(
    async () => {
      const serviceIds = services.slice(0, MOST).map(({ _id, _source }) => ({ id: _source.id ?? _id }));
      await api
        .post('services/offer', { serviceIds })
        // With the answer lost, a talk with each of them tells that all were written to.
        .catch((error: unknown) =>
          Promise.all(serviceIds.map(({ id }) => begunAfter(error, id, 'offer', 'vendor'))),
        );
      logEvent('send_offers_mobile_click', ScreenNames.SERVICES_HOME, { serviceIds });
      successToast('Offers Sent Successfully!');
      if (isStillHere()) openTab('MyVehiclesStack');
    },
    (error) => errorToast(errorText(error, 'message')),
  );
}
