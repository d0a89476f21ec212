import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarSearchHit, UserAccount } from '@/api/records';
import { Field } from '@/components/fields/Field';
import { FormDialog } from '@/components/overlays/FormDialog';
import { requestCall } from '@/kits/calls/requestCall';
import { PHONE_NUM_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule, useField } from '@/utils/useField';

interface DialerProps {
  car: CarSearchHit;
  agent: UserAccount;
  onClose: () => void;
}

/** Has the server ring the agent and the owner of a car. */
export function Dialer({ car, agent, onClose }: DialerProps) {
  const number = useField({
    initial: agent.number ?? '',
    accepts: digitsOnly,
    typed: rule('Invalid Number', PHONE_NUM_REGEX, 'Invalid Number'),
    sent: rule('Required Field', PHONE_NUM_REGEX, 'Invalid Number'),
  });
  const call = useAction(
    async () => {
      await requestCall({
        agentNumber: number.value,
        carId: car._id,
        vin: car._source.vin,
        type: 'procurement',
        email: agent.email,
      });
      successToast('Call Initiated');
      onClose();
    },
    () => {
      errorToast(SOMETHING_WENT_WRONG);
      onClose();
    },
  );
  return (
    <FormDialog
      title="Dialer"
      action="Call"
      cancel="Close"
      busy={call.busy}
      disabled={number.value === '' || number.error !== ''}
      onSubmit={() => number.check() && call.run()}
      onCancel={onClose}
    >
      <Field field={number} placeholder="Agent Number" keyboardType="number-pad" />
    </FormDialog>
  );
}
