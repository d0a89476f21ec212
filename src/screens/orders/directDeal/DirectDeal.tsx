import { useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { StepTiles, type Step } from '@/components/page/StepTiles';
import { saveCheckout } from '@/kits/orders/saveCheckout';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { Verification } from '../identity/Verification';
import { usePurchase } from '../purchase/usePurchase';
import { TermsAndCondtions } from '../terms/TermsAndCondtions';

const identity: Step = { title: 'Verification', icon: 'shield-checkmark' };
const terms: Step = { title: 'Terms', icon: 'document-text' };

interface DirectDealProps {
  user: UserAccount;
  car: { carId: string; vin: string };
}

export function DirectDeal({ user, car }: DirectDealProps) {
  const [verified, setVerified] = useState(false);
  const [checked, setChecked] = useState(false);
  const steps = user.plaidVerification ? [terms] : [identity, terms];
  const step = user.plaidVerification || checked ? terms : identity;

  // The server finds the checkout by the car's id, or begins one.
  const id = car.carId;
  const failed = () => errorToast(SOMETHING_WENT_WRONG);
  const saveCheck = useAction(async () => {
    await saveCheckout({ id, position: 1 });
    setChecked(true);
  }, failed);
  const purchase = usePurchase('buy/car/dealer');
  const buy = useAction(async (agreementDocs: unknown) => {
    await saveCheckout({ id, position: 3, agreementDocs });
    purchase.run({ carId: id });
  }, failed);

  return (
    <>
      <StepTiles steps={steps} current={steps.indexOf(step)} />
      {step === identity ? (
        <Verification
          verified={verified}
          setVerified={setVerified}
          loading={saveCheck.busy}
          nextStep={saveCheck.run}
        />
      ) : (
        <TermsAndCondtions {...car} user={user} loading={buy.busy || purchase.busy} nextStep={buy.run} />
      )}
    </>
  );
}
