import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { BuyResume, UserAccount } from '@/api/records';
import { StepTiles, type Step } from '@/components/page/StepTiles';
import { saveCheckout } from '@/kits/orders/saveCheckout';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStoreDispatch } from '@/store';
import { getUserRequest } from '@/store/user';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { exitQuestion } from '../exitQuestion';
import { Verification } from '../identity/Verification';
import { Payment } from '../payment/Payment';
import { usePaymentValues } from '../payment/usePaymentValues';
import { usePurchase } from '../purchase/usePurchase';
import { TermsAndCondtions } from '../terms/TermsAndCondtions';
import { carPurchase, reportedPurchase } from './carPurchase';
import {
  billingOf,
  openingStep,
  SERVICES,
  stepAfter,
  TERMS,
  VERIFICATION,
  type SavedCheckout,
} from './readCheckout';
import { Services } from './Services';

const tiles: Step[] = [
  { title: 'Services', icon: 'construct' },
  { title: 'Verification', icon: 'shield-checkmark' },
  { title: 'Terms', icon: 'document-text' },
  { title: 'Payment', icon: 'card' },
];

interface CheckoutProps {
  user: UserAccount;
  saved: SavedCheckout;
  /** Reads the record again, with today's prices. */
  refresh: () => void;
}

/** The steps of buying a car. Each is saved before the next one shows. */
export function Checkout({ user, saved, refresh }: CheckoutProps) {
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const verified = Boolean(user.userVerified);
  const [position, setPosition] = useState(() => openingStep(saved, verified));
  const [agreementDocs, setAgreementDocs] = useState(saved.agreementDocs);
  const { checkout, change } = usePaymentValues(saved.carAmount, saved.selectedServices);

  const save = useAction(
    async (fields: Partial<BuyResume>) => {
      await saveCheckout({ ...fields, id: saved.id, position });
      void logEvent('update_resume_mobile_click', ScreenNames.BUYER_CAR_BILLING_DETAILS);
      if (fields.agreementDocs) successToast('Terms Updated!');
      setPosition(stepAfter(position, verified));
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  const purchase = usePurchase('buy/car', {
    bought: () => {
      const report = reportedPurchase(saved, checkout, agreementDocs);
      void logEvent('car_purhcase_mobile_click', ScreenNames.BUYER_CAR_PAYMENTS, report);
    },
    // It may be about the price, which then has to be on view.
    refused: refresh,
  });

  const saveBilling = () => {
    const { carId, carAmount } = saved;
    save.run({ carId, carAmount, billingDetails: billingOf(saved, user), createdAt: Date.now() });
  };
  const saveServices = () => {
    const selectedServices = saved.selectedServices.map(({ id, price }) => ({ id, price }));
    save.run(selectedServices.length > 0 ? { selectedServices } : {});
  };
  const saveTerms = (documents: unknown) => {
    setAgreementDocs(documents);
    save.run({ agreementDocs: documents });
  };
  const handleExit = () => {
    dispatch(getUserRequest(undefined, true));
    navigation.goBack();
    void logEvent('exit_checkout_mobile_click', ScreenNames.BUYER_CAR_BILLING_DETAILS);
  };

  const step = {
    loading: save.busy || purchase.busy,
    exit: { ask: exitQuestion, onExit: handleExit },
  };
  const shown = tiles.filter((_, index) => index !== VERIFICATION || !verified);
  return (
    <>
      <StepTiles steps={shown} current={shown.indexOf(tiles[position]!)} />
      {position === SERVICES ? (
        <Services {...step} nextStep={saveBilling} />
      ) : position === VERIFICATION ? (
        // A match makes the account a verified one, which is all there is to know.
        <Verification {...step} verified={verified} setVerified={() => {}} nextStep={saveServices} />
      ) : position === TERMS ? (
        <TermsAndCondtions
          {...step}
          user={user}
          vin={saved.car.vin}
          carId={saved.carId}
          nextStep={saveTerms}
        />
      ) : (
        <Payment
          {...step}
          {...saved.car.attributes}
          user={user}
          checkout={checkout}
          change={change}
          setcurrentAccount={(currentAccount) => change({ currentAccount })}
          handleSubmit={() => purchase.run(carPurchase(saved, checkout, agreementDocs))}
        />
      )}
    </>
  );
}
