import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { StepTiles, type Step } from '@/components/page/StepTiles';
import { ForUser } from '@/components/states/ForUser';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

import { Address } from './Address';
import { Income } from './Income';
import { Pan } from './Pan';

const steps: Step[] = [
  { title: 'Pan', icon: 'card' },
  { title: 'Address', icon: 'location' },
  { title: 'Income', icon: 'wallet' },
];

/** Asks for a credit limit. Each form is sent by itself; after the last one the user goes back to where a loan was wanted. */
export function LoanSteps({ route }: ScreenProps<'LoanSteps'>) {
  const { carId, type = 'loan' } = route.params;
  const { goBack } = useNavigation();
  const [step, setStep] = useState(0);
  const goOn = () => setStep(step + 1);
  const leave = (isEligible: boolean) => {
    if (!carId) goBack();
    // With the type, the car's page opens its form for a loan.
    else navigate('Car', isEligible && type ? { carId, type } : { carId });
  };
  return (
    <Page title="Finalize Your Loan Offer" showNotifications={false}>
      <ForUser>
        {(user) => (
          <>
            <StepTiles steps={steps} current={step} />
            {step === 0 && <Pan onDone={goOn} />}
            {step === 1 && <Address onDone={goOn} />}
            {step === 2 && <Income email={user.email} onDone={leave} />}
          </>
        )}
      </ForUser>
    </Page>
  );
}
