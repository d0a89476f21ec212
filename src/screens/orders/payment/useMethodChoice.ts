import { useState } from 'react';

import type { BankAccount } from '@/api/records';

import { leftForCard } from './money';
import type { ChangePayment, PaymentRecord } from './usePaymentValues';

/** An account pays the whole total; the card is offered what no account pays. */
export function useMethodChoice(
  checkout: PaymentRecord,
  change: ChangePayment,
  setcurrentAccount: (id: string | null) => void,
) {
  const { currentAccount, totalAmount, bankMoney, cardMoneyApplied } = checkout;
  const [cardTicked, setCardTicked] = useState(false);

  return {
    cardTicked,
    handleBankCheckboxChange: ({ id }: BankAccount) => {
      const chosen = id !== currentAccount;
      const money = chosen ? totalAmount : 0;
      setcurrentAccount(chosen ? id : null);
      change({ bankMoney: money, bankMoneyApplied: chosen });
      if (cardTicked && !cardMoneyApplied && money !== bankMoney) {
        change({ cardMoney: leftForCard(totalAmount, money), cardMoneyError: '' });
      }
    },
    handleCardCheckboxChange: () => {
      if (cardTicked) change({ cardMoney: '', cardMoneyError: '', cardMoneyApplied: false });
      else change({ cardMoney: leftForCard(totalAmount, bankMoney), cardMoneyError: '' });
      setCardTicked(!cardTicked);
    },
    /** While the card is edited; the amount stays. */
    setCardAside: () => {
      setCardTicked(false);
      change({ cardMoneyApplied: false });
    },
  };
}
