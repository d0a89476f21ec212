import { useState } from 'react';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { text } from '@/api/fields';
import type { PickupSchedule } from '@/api/records';
import { api } from '@/api/request';
import { FUTURE_TIME, timeMessage } from '@/kits/orders/messages';
import type { PickedTime } from '@/utils/pickedTime';
import { isPickupOver, pickupDate } from '@/utils/pickupDate';
import { getTimein24Format } from '@/utils/schedule';
import { errorToast } from '@/utils/toasts';

import { proposalsOf } from './stage';
import type { HandoverPanelProps } from './useHandover';
import { useHandoverStep, type StepProps } from './useHandoverStep';

/** The two sides look for a time: one proposes, and the other one agrees by sending the same back. */
export function useProposal(handover: StepProps & Pick<HandoverPanelProps, 'isSeller'>) {
  const { order, isSeller, merge } = handover;
  const { own, other } = proposalsOf(order, isSeller);
  const [picked, setPicked] = useState<PickedTime>({});
  const [timeError, setTimeError] = useState('');
  /** The form for another time stands in place of the proposal. */
  const [show, setShow] = useState(false);
  const { run, busy, name } = useHandoverStep(handover, () => {
    setPicked({});
    setShow(false);
  });

  const send = (proposal: PickupSchedule) =>
    run({
      work: async () => {
        const { carStatus } = await api.post('buy/schedule/pickup', {
          ...name,
          type: isSeller ? 2 : 1,
          scheduleDate: proposal.date,
          scheduleTime: proposal.time,
        });
        const pickupData = isSeller ? { sellerPickupSchedule: proposal } : { buyerPickupSchedule: proposal };
        const isDateConfirmed = proposal.date === other?.date && proposal.time === other.time;
        await merge({ order: { pickupData, isDateConfirmed }, car: { status: required(text(carStatus)) } });
      },
      done: 'Successfully Generated Schedule',
      failed: SOMETHING_WENT_WRONG,
    });

  return {
    shown: other ?? own,
    ...picked,
    timeError,
    show,
    setShow,
    busy,
    /** Either of day and time can make the other one past. */
    pick: (change: PickedTime) => {
      setPicked({ ...picked, ...change });
      setTimeError(timeMessage({ ...picked, ...change }));
    },
    propose: () => {
      const { date, time } = picked;
      // It may have passed since it was picked.
      const message = timeMessage(picked);
      setTimeError(message);
      if (date && time && !message) send({ date: pickupDate(date), time: getTimein24Format(time) });
    },
    confirm: () => {
      if (other && isPickupOver(other)) errorToast(FUTURE_TIME);
      else if (other) send(other);
    },
  };
}

export type Proposal = ReturnType<typeof useProposal>;
