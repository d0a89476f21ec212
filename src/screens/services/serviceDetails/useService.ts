import { useEffect, useEffectEvent, useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { ServiceListing } from '@/api/records';
import { publicApi } from '@/api/request';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore, useStoreDispatch } from '@/store';
import type { Read } from '@/store/action';
import { getServiceByIdRequest, getServiceByIdResponse } from '@/store/service';
import { usePageRecord } from '@/store/usePageRecord';
import { errorToast } from '@/utils/toasts';

const ownFields: (keyof ServiceListing)[] = ['offer'];

/** Counts the visit. Nothing on the page depends on it. */
function useVisit(id: string) {
  const arrive = useEffectEvent(() => {
    publicApi.post('service/views', null, { id }).catch(() => undefined);
    logEvent('SERVICE_DETAILS', ScreenNames.SERVICE_DETAILS, { serviceId: id });
  });
  useEffect(() => arrive(), [id]);
}

/** The service of a page, with the viewer's own talk about it. */
export function useService(id: string) {
  const dispatch = useStoreDispatch();
  useVisit(id);
  const request = (done: Read) =>
    dispatch(getServiceByIdRequest(id, store.getState().user.user?.email, done));

  const [failure, setFailure] = useState<unknown>();
  const read = () => {
    setFailure(undefined);
    request(setFailure);
    logEvent('get_service_by_id', ScreenNames.SERVICE_SERVICE_DETAIL, { id });
  };
  const stored = useStore(({ service: { service } }) => (service?.Item.id === id ? service.Item : undefined));
  const { known, readAgain, begin } = usePageRecord({ stored, ownFields, read });

  /** The listing has become the user's own. */
  const take = () => {
    const { service } = store.getState().service;
    const ownerId = store.getState().user.user?.email;
    if (service?.Item.id === id)
      dispatch(getServiceByIdResponse({ ...service, Item: { ...service.Item, ownerId } }));
    readAgain();
  };

  return {
    service: known,
    failure,
    readAgain,
    take,
    /** Pulled down: what is on view stays until the new answer is there. */
    refresh: () => request((failed) => failed && errorToast(SOMETHING_WENT_WRONG)),
    begin,
  };
}
