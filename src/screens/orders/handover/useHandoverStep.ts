import { required } from '@/api/errors';
import { uploadFile } from '@/api/uploads';
import { documentKey } from '@/kits/orders/documents/documentKey';
import { useSteps } from '@/kits/orders/useSteps';

import { sideOf, type HandoverPanelProps } from './useHandover';

export type StepProps = Pick<HandoverPanelProps, 'user' | 'order' | 'car' | 'view' | 'merge' | 'look'>;

/** Sends one step of the handover. The order changes with the server's answer only; a failure leaves it as it was. */
export function useHandoverStep({ user, order, car, view, merge, look }: StepProps, onDone?: () => void) {
  const { orderId, date } = order;
  const hasMovedOn = async () => {
    const now = await look();
    await merge({ order: now.order.Item, car: now.car?.Item });
    const reached = sideOf(now, user).view;
    // Only the other side leads to a proposal that wants an answer.
    return reached !== view && reached !== 'answer';
  };
  return {
    ...useSteps(hasMovedOn, onDone),
    /** `drawing` is a PNG as a data address; gives the one where it's kept with the order's papers. */
    uploadSign: (name: string, drawing: string) => {
      const key = documentKey(required(car?.vin), 'orderSigns', `${name}.png`);
      return uploadFile({ key, type: 'image/png', uri: drawing });
    },
    /** Names the order in what is sent. */
    name: { orderId, date },
  };
}
