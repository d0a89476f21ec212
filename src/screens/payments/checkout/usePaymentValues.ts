import { useState } from 'react';

import type { Card, CardField } from '../forms/card';
import { cardFee, checkoutTotal, remainingAfter, type PaymentParts, type Service } from './money';

export interface PaymentValues extends Card, Record<`${CardField}Error`, string>, PaymentParts {
  /** The id of the bank account that pays. */
  currentAccount: string | null;
  cardMoneyError: string;
}

type Setters<Values> = { [Name in keyof Values & string as `set${Name}`]: (value: Values[Name]) => void };

/** Each value with its setter: `cardName` and `setcardName`. */
export type HeldPaymentValues = PaymentValues & Setters<PaymentValues>;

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

/** What a checkout holds for its payment step, and the sums that follow from it. */
export function usePaymentValues(carAmount: number | string, services: Service[]) {
  const [values, setValues] = useState(nothingEntered);

  const setters = Object.fromEntries(
    Object.keys(nothingEntered).map((name) => [
      `set${name}`,
      (value: unknown) => setValues((current) => ({ ...current, [name]: value })),
    ]),
  ) as Setters<PaymentValues>;

  const totalAmount = checkoutTotal(carAmount, services);
  return {
    ...values,
    ...setters,
    totalAmount,
    remainingBalance: remainingAfter(totalAmount, values),
    cardTax: cardFee(values.cardMoney),
  };
}
