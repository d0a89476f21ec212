import { useState } from 'react';

import { required } from '@/api/errors';
import type { ServiceOrderItem, ServiceOrderRecord, UserAccount } from '@/api/records';
import { serviceOrderOf } from '@/api/records/serviceOrders';
import { api } from '@/api/request';
import { uploadsOnce } from '@/api/uploads';
import { documentKey } from '@/kits/orders/documents/documentKey';
import { useOrderRecord } from '@/kits/orders/useOrderRecord';
import { useSteps } from '@/kits/orders/useSteps';
import { logEvent } from '@/shell/analytics';
import type { RouteParams } from '@/shell/routeParams';

import { isTaken, type Step } from './steps';

export const SERVICE_ORDER = 'SERVICE_ORDER';

/** A service that was bought with a car; its provider, the car's seller and its buyer walk through the same record. */
export function useServiceOrder({ orderId, date }: RouteParams['ServiceOrder']) {
  const read = serviceOrderOf({ orderId, date });
  const look = async () => required(read(await api.get('service/order', { orderId, date })));
  const getOrder = async () => {
    const record = await look();
    void logEvent('get_order', SERVICE_ORDER);
    return record;
  };
  const { order, merge } = useOrderRecord('serviceOrder', { orderId, date }, getOrder);
  return {
    order,
    look,
    /** The others may have gone on before the answer to a step was here: the record is read again each time. */
    merge: async (withChange: (record: ServiceOrderRecord) => ServiceOrderRecord) => {
      await merge(withChange);
      // Unless it's being read already since the change.
      void order.refetch({ cancelRefetch: false });
    },
  };
}

/** What a step's panel knows. */
export interface StepProps extends Pick<ReturnType<typeof useServiceOrder>, 'merge' | 'look'> {
  user: UserAccount;
  record: ServiceOrderRecord;
}

/** Sends one step of the order. */
export function useOrderStep(step: Step, { user, record, merge, look }: StepProps, onDone?: () => void) {
  const { orderId, date } = record.orderItem;
  const serviceId = record.orderItem.serviceId ?? record.serviceItem?.id;
  const [uploadOnce] = useState(uploadsOnce);
  const hasMovedOn = async () => {
    const now = await look();
    await merge(() => now);
    return isTaken(step, now, user);
  };
  return {
    ...useSteps(hasMovedOn, onDone),
    /** Names the order in what is sent. */
    name: { id: orderId, date },
    change: (fields: Partial<ServiceOrderItem>) =>
      merge((known) => ({ ...known, orderItem: { ...known.orderItem, ...fields } })),
    /** Keeps a picture with the order's papers and gives its address. */
    upload(file: string[], picture: { uri: string; type: string }) {
      const key = documentKey('services', required(serviceId), orderId, ...file);
      return uploadOnce({ ...picture, key }, key + picture.uri);
    },
  };
}
