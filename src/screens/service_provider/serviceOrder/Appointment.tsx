import { useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { serviceOrderChange } from '@/api/records/serviceOrders';
import { api } from '@/api/request';
import type { PickedTime } from '@/utils/pickedTime';
import { readSchedule, writeSchedule } from '@/utils/schedule';

import { ScheduleOrder } from './ScheduleOrder';
import { StepRow } from './StepRow';
import { useOrderStep, type StepProps } from './useServiceOrder';

/** The customer proposes a day and a time, and the provider answers with those that will be kept. */
function Appointment({ step, ...props }: StepProps & { step: 'proposal' | 'answer' }) {
  const { orderItem, serviceItem } = props.record;
  const { run, busy, change } = useOrderStep(step, props);
  const [open, setOpen] = useState(false);
  const theirs = step === 'answer' ? orderItem.userSchedule : orderItem.ownerSchedule;
  const moment = theirs && readSchedule(theirs);

  const onServiceSechuled = ({ date, time }: Required<PickedTime>) => {
    const schedule = writeSchedule(date, time, 'DD/MM/YYYY');
    run({
      work: async () => {
        const answer = await api.post('buy/schedule', {
          orderId: orderItem.orderId,
          orderDate: orderItem.date,
          serviceId: serviceItem?.id,
          scheduleTime: schedule.time,
          scheduleDate: schedule.date,
          type: step === 'answer' ? 1 : 2,
        });
        await change(serviceOrderChange(answer) ?? {});
        setOpen(false);
      },
      done: 'Services Scheduled',
      failed: SOMETHING_WENT_WRONG,
    });
  };

  return (
    <>
      <StepRow title="Confirm Date and Time" onPress={() => setOpen(true)} />
      {open && (
        <ScheduleOrder
          first={{ date: moment, time: moment }}
          loading={busy}
          onSave={onServiceSechuled}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

export const Proposal = (props: StepProps) => <Appointment {...props} step="proposal" />;
export const Answer = (props: StepProps) => <Appointment {...props} step="answer" />;
