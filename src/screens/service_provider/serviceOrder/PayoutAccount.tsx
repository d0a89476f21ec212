import { errorText } from '@/api/errors';
import type { BankAccount } from '@/api/records';
import { api } from '@/api/request';
import { navigate } from '@/shell/navigation';

import { StepRow } from './StepRow';
import { useOrderStep, type StepProps } from './useServiceOrder';

/** The provider chooses the account that the money for this order goes to. */
export function PayoutAccount(props: StepProps) {
  const { run, busy, name, change } = useOrderStep('account', props);
  const onSubmitAccount = (processingAccount: BankAccount) =>
    run({
      work: async () => {
        await api.post('service/order/bank', { processingAccount, ...name });
        await change({ processingAccount });
      },
      done: 'Account Added Successfully',
      failed: (error) => errorText(error, 'Error'),
    });
  return (
    <StepRow
      title="Add Bank Account"
      busy={busy}
      onPress={() => navigate('Payments', { onSelect: onSubmitAccount })}
    />
  );
}
