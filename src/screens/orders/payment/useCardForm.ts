import { useEffect, useEffectEvent, useState } from 'react';

import { cardRules, type Card, type CardField } from '@/kits/payments/forms/card';

import type { ChangePayment, PaymentValues } from './usePaymentValues';

const cardFields = ['cardName', 'cardNumber', 'cardExpirationDate', 'cardCVC'] as const;

/** The card that the checkout holds, and the form in which it is typed. */
export function useCardForm(checkout: PaymentValues, change: ChangePayment) {
  /** What "Cancel" brings back; nothing while the form is closed. */
  const [before, setBefore] = useState<Card>();
  const [saved, setSaved] = useState(false);

  const put = (field: CardField, value: string, error: string) =>
    change({ [field]: value, [`${field}Error`]: error });

  // The step's end is the checkout's end, and nothing of the card may outlast it, whatever holds the values.
  const forget = useEffectEvent(() => cardFields.forEach((field) => put(field, '', '')));
  useEffect(() => () => forget(), []);

  const fieldState = (field: CardField) => ({
    input: {
      value: checkout[field],
      error: checkout[`${field}Error` as const],
      onChangeText: (text: string) => {
        put(field, cardRules[field].keeps(text), cardRules[field].typed(text));
        change({ cardMoneyApplied: false });
      },
    },
  });

  /** Runs every test, so that the form shows all messages at once. */
  const passes = (occasion: 'saved' | 'applied') =>
    cardFields
      .map((field) => {
        const message = cardRules[field][occasion](checkout[field]);
        if (message) change({ [`${field}Error`]: message });
        return message === '';
      })
      .every(Boolean);

  return {
    isOpen: before !== undefined,
    saved,
    complete: cardFields.every((field) => checkout[field] !== ''),
    /** For while the form, which shows them all, is closed. */
    error: (!before && cardFields.map((field) => checkout[`${field}Error` as const]).find(Boolean)) || '',
    fields: {
      cardName: fieldState('cardName'),
      cardNumber: fieldState('cardNumber'),
      cardExpirationDate: fieldState('cardExpirationDate'),
      cardCVC: fieldState('cardCVC'),
    },
    mayPay: () => passes('applied'),
    open: () => setBefore(checkout),
    save: () => {
      if (!passes('saved')) return;
      setSaved(true);
      setBefore(undefined);
    },
    cancel: () => {
      if (before) cardFields.forEach((field) => put(field, before[field], ''));
      setBefore(undefined);
    },
  };
}
