import { useState } from 'react';

import type { Card, CardField } from '@/kits/payments/forms/card';

import {
  cardFee,
  checkoutTotal,
  leftForCard,
  remainingAfter,
  type PaymentParts,
  type Service,
} from './money';

/** What the payment step enters into the checkout. */
export interface PaymentValues extends Card, Record<`${CardField}Error`, string>, PaymentParts {
  /** The id of the bank account that pays. */
  currentAccount: string | null;
  cardMoneyError: string;
}

/** With the sums that follow from it. */
export interface PaymentRecord extends PaymentValues {
  carAmount: number | string;
  services: Service[];
  totalAmount: number;
  remainingBalance: number;
  /** The fee for the card's part. */
  cardTax: number;
}

export type ChangePayment = (fields: Partial<PaymentValues>) => void;

const nothingEntered: PaymentValues = {
  cardName: '',
  cardNumber: '',
  cardExpirationDate: '',
  cardCVC: '',
  cardNameError: '',
  cardNumberError: '',
  cardExpirationDateError: '',
  cardCVCError: '',
  currentAccount: null,
  bankMoney: '',
  bankMoneyApplied: false,
  cardMoney: '',
  cardMoneyApplied: false,
  cardMoneyError: '',
};

/** The part of a checkout's record that its payment step works on, and the one way to change it. */
export function usePaymentValues(carAmount: number | string, services: Service[]) {
  const [values, setValues] = useState(nothingEntered);
  const totalAmount = checkoutTotal(carAmount, services);
  const [chosenFor, setChosenFor] = useState(totalAmount);

  // Whoever agreed to pay one price hasn't agreed to another.
  if (totalAmount !== chosenFor) {
    setChosenFor(totalAmount);
    setValues({
      ...values,
      currentAccount: null,
      bankMoney: 0,
      bankMoneyApplied: false,
      cardMoney: values.cardMoney && leftForCard(totalAmount, 0),
      cardMoneyApplied: false,
    });
  }

  const checkout: PaymentRecord = {
    ...values,
    carAmount,
    services,
    totalAmount,
    remainingBalance: remainingAfter(totalAmount, values),
    cardTax: cardFee(values.cardMoney),
  };
  const change: ChangePayment = (fields) => setValues((current) => ({ ...current, ...fields }));
  return { checkout, change };
}
