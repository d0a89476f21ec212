import { useState } from 'react';

import type { BankAccount } from '@/api/records';

import type { Amount } from './money';
import type { HeldPaymentValues } from './usePaymentValues';

/** An account pays the whole total; the card is offered what no account pays. */
export function useMethodChoice(held: HeldPaymentValues, totalAmount: number) {
  const { currentAccount, bankMoney, cardMoneyApplied } = held;
  const [cardTicked, setCardTicked] = useState(false);

  const offerToCard = (amount: Amount) => {
    held.setcardMoney(amount);
    held.setcardMoneyError('');
  };

  return {
    cardTicked,
    handleBankCheckboxChange: ({ id }: BankAccount) => {
      const chosen = id !== currentAccount;
      const money = chosen ? totalAmount : 0;
      held.setcurrentAccount(chosen ? id : null);
      held.setbankMoney(money);
      held.setbankMoneyApplied(chosen);
      if (cardTicked && !cardMoneyApplied && money !== bankMoney) offerToCard(totalAmount - money);
    },
    handleCardCheckboxChange: () => {
      offerToCard(cardTicked ? '' : totalAmount - Number(bankMoney));
      if (cardTicked) held.setcardMoneyApplied(false);
      setCardTicked(!cardTicked);
    },
    /** While the card is edited; the amount stays. */
    setCardAside: () => {
      setCardTicked(false);
      held.setcardMoneyApplied(false);
    },
  };
}
