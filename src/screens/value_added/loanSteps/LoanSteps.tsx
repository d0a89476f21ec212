import { useNavigation } from '@react-navigation/native';

import type { Email } from '@/api/records';
import { StepTiles, type Step } from '@/components/page/StepTiles';
import { useSteps } from '@/components/page/useSteps';
import { ForUser } from '@/components/states/ForUser';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { RouteParams, ScreenProps } from '@/shell/routeParams';

import { Address, useAddressForm } from './Address';
import { Income, useIncomeForm } from './Income';
import { Pan, usePanForm } from './Pan';

const steps: Step[] = [
  { title: 'Pan', icon: 'card' },
  { title: 'Address', icon: 'location' },
  { title: 'Income', icon: 'wallet' },
];

/** Asks for a credit limit. */
export const LoanSteps = ({ route }: ScreenProps<'LoanSteps'>) => (
  <Page title="Finalize Your Loan Offer" showNotifications={false}>
    <ForUser>{({ email }) => <Application email={email} {...route.params} />}</ForUser>
  </Page>
);

type ApplicationProps = RouteParams['LoanSteps'] & { email: Email };

/** Each form is sent by itself; after the last one the user goes back to where a loan was wanted. */
function Application({ email, carId, type = 'loan' }: ApplicationProps) {
  const { goBack } = useNavigation();
  const { step, goOn, leave } = useSteps();
  const pan = usePanForm();
  const address = useAddressForm();
  const income = useIncomeForm();
  const finish = (isEligible: boolean) => {
    if (!carId) leave(goBack);
    // With the type, the car's page opens its form for a loan.
    else navigate('Car', isEligible && type ? { carId, type } : { carId });
  };
  return (
    <>
      <StepTiles steps={steps} current={step} />
      {step === 0 && <Pan form={pan} onDone={goOn} />}
      {step === 1 && <Address form={address} onDone={goOn} />}
      {step === 2 && <Income form={income} email={email} onDone={finish} />}
    </>
  );
}
