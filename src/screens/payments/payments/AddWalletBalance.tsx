import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { cardRefusal, getCreditCardToken, type CardDetails } from '@/api/cardToken';
import { errorText } from '@/api/errors';
import { number } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { errorToast, successToast } from '@/utils/toasts';
import { cardDetails, cardRules } from '@/kits/payments/forms/card';
import { CardFields } from '@/kits/payments/forms/CardFields';
import { useStoreDispatch } from '@/store';
import { isSignedIn, mergeUser } from '@/store/session';
import { getUserRequest, readAccount } from '@/store/user';
import { Colors, Fonts, Texts } from '@/theme';
import { useAction } from '@/utils/useAction';
import { rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

interface AddWalletBalanceProps {
  user: UserAccount;
  open: boolean;
  onClose: () => void;
}

interface TopUp {
  cardDetails: CardDetails;
  cardName: string;
  /** The amount as typed. */
  cardMoney: string;
}

interface Order {
  payment: TopUp;
  /** The balance that the form opened with: whoever opens it on a higher one wants more than that. */
  seen: number;
}

class UnknownOutcome extends Error {}
const MAYBE_TAKEN = 'The money may have been taken. Please look at your balance before you try again.';

/** Whether the money has arrived. It may be asked for much later, and so knows nothing of the card. */
const arrival = (after: number) => async () => {
  const { wallet_balance: now = 0 } = await readAccount().catch(() => {
    throw new UnknownOutcome();
  });
  return now >= after ? now : undefined;
};

/** Takes the money and gives the new balance. When the answer gets lost, the balance tells whether it has arrived. */
async function addBalance(userId: string, { payment, seen }: Order) {
  const { wallet_balance: before = 0 } = await readAccount();
  const after = before + Number(payment.cardMoney);
  const pay = async () => {
    const reply = await api.post<{ WalletBalance?: unknown }>('buy/balance', { ...payment, userId });
    return number(reply.WalletBalance) ?? after;
  };
  return sendOnce(['buy/balance', payment.cardMoney, seen], pay, arrival(after));
}

/** Adds money from a card to the wallet. Nothing of the card outlives the dialog and its request. */
export function AddWalletBalance({ user, open, onClose }: AddWalletBalanceProps) {
  const dispatch = useStoreDispatch();

  // Stands outside the dialog: one that is opened again mustn't start a second payment beside the first.
  const topUp = useAction(
    async (order: Order) => {
      const { id } = await getCreditCardToken(order.payment.cardDetails);
      if (!id) return errorToast('Card Payment Failed');

      const balance = await addBalance(user.userId, order);
      if (!isSignedIn(user.email)) return;
      mergeUser(user.email, { wallet_balance: balance });
      successToast('Balance Added Successfully');
      onClose();
      dispatch(getUserRequest());
    },
    (error) => {
      if (!isSignedIn(user.email)) return;
      errorToast(
        error instanceof UnknownOutcome ? MAYBE_TAKEN : errorText(error, 'Error', cardRefusal(error)),
      );
      dispatch(getUserRequest());
    },
  );

  return (
    open && (
      <WalletDialog
        balance={user.wallet_balance ?? 0}
        busy={topUp.busy}
        onAdd={topUp.run}
        onCancel={onClose}
      />
    )
  );
}

/** Rupees, at most with paise, and more than none. */
const AMOUNT = /^(?=.*[1-9])\d+(\.\d{1,2})?$/;

const rules = { ...cardRules, amount: { typed: rule('Please enter amount', AMOUNT, 'Invalid amount') } };

interface WalletDialogProps {
  balance: number;
  busy: boolean;
  onAdd: (order: Order) => void;
  onCancel: () => void;
}

function WalletDialog({ balance, busy, onAdd, onCancel }: WalletDialogProps) {
  const form = useForm(rules);
  const { amount, ...card } = form.fields;
  const [seen] = useState(balance);

  const handleAddBalance = () => {
    if (!form.check()) return;
    const { amount: cardMoney, ...typed } = form.values();
    onAdd({ payment: { cardDetails: cardDetails(typed), cardName: typed.cardName, cardMoney }, seen });
  };

  return (
    <FormDialog
      title="Add Wallet Balance"
      action="Add Balance"
      busy={busy}
      onSubmit={handleAddBalance}
      onCancel={onCancel}
    >
      <View style={styles.balance}>
        <Ionicons name="wallet" size={22} color={Colors.white} />
        <Text style={styles.balanceText}>Current Wallet Balance: ₹{balance}</Text>
      </View>
      <CardFields fields={card} />
      <LabelledField label="Amount" field={amount} placeholder="Amount" maxLength={19} />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.primary_Color,
  },
  balanceText: { ...Texts.row, ...Fonts.fontSemiBold, flex: 1, color: Colors.white },
});
