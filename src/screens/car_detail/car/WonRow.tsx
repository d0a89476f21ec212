import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { CarListing } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { SlotSheet } from '@/kits/auction/slots/SlotSheet';
import { navigate } from '@/shell/navigation';
import { store, useStore } from '@/store';
import { isStarted } from '@/store/purchases';
import { useFlip } from '@/store/useFlip';

import { loanStanding } from '../loan/loanRules';

interface WonRowProps {
  car: CarListing;
  /** Of the slot that the user has booked. */
  invoiceId?: string;
  openLoan: () => void;
}

const loanTexts = {
  applied: 'Loan Applied',
  approved: 'Apply Loan',
  declined: 'Need Loan?',
  unknown: 'Need Loan?',
};

/** The seller has accepted the user's bid: what remains is the money, and a time to collect the car. */
export function WonRow({ car, invoiceId, openLoan }: WonRowProps) {
  const { carId } = car;
  const { isFocused } = useNavigation();
  const user = useStore((state) => state.user.user);
  const slots = useRef<Pick<SheetHandle, 'present'>>(null);
  const loan = loanStanding(car, user);

  const pressLoan = () => {
    if (loan === 'approved') return openLoan();
    if (user?.loanDocs) return navigate('LoansScreen');
    navigate('CarLoan', { carId, type: '' });
  };

  const openSlot = () => invoiceId && navigate('SlotDetails', { invoiceId });
  useFlip(
    ({ payments }) => payments.bookNowPayment,
    () => {
      // The event doesn't say which car it is about.
      const isOurs = isStarted(store.getState().purchases, { type: 'bid_token', carId });
      if (isOurs && isFocused()) openSlot();
    },
  );

  return (
    <>
      <ButtonPair>
        <UIButton text={loanTexts[loan]} type="secondary" size="large" onPress={pressLoan} />
        {invoiceId ? (
          <UIButton text="See Details" kind="success" size="large" onPress={openSlot} />
        ) : (
          <UIButton text="Book Now" size="large" onPress={() => slots.current?.present()} />
        )}
      </ButtonPair>
      <SlotSheet ref={slots} carId={carId} />
    </>
  );
}
