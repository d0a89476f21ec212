import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { cardRefusal, getCreditCardToken } from '@/api/cardToken';
import { errorText } from '@/api/errors';
import { holdSender } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { cardDetails, cardRules } from '@/kits/payments/forms/card';
import { CardFields } from '@/kits/payments/forms/CardFields';
import { topUp, UnknownOutcome, type TopUp } from '@/kits/payments/topUp';
import { useStoreDispatch } from '@/store';
import { isSignedIn } from '@/store/session';
import { useFlip } from '@/store/useFlip';
import { getUserRequest } from '@/store/user';
import { Colors, Fonts, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { rule } from '@/utils/useField';
import { useForm } from '@/utils/useForm';

interface AddWalletBalanceProps {
  user: UserAccount;
  open: boolean;
  onClose: () => void;
}

const MAYBE_TAKEN = 'The money may have been taken. Please look at your balance before you try again.';

/** Adds money from a card to the wallet. Nothing of the card outlives the dialog and its request. */
export function AddWalletBalance({ user, open, onClose }: AddWalletBalanceProps) {
  const dispatch = useStoreDispatch();

  // Stands outside the dialog: one that is opened again mustn't start a second payment beside the first.
  const adding = useAction(
    async (order: TopUp) => {
      const checkSender = holdSender();
      const { id } = await getCreditCardToken(order.cardDetails);
      checkSender();
      if (!id) return errorToast('Card Payment Failed');

      await topUp(user, order);
      if (isSignedIn(user.email)) dispatch(getUserRequest());
    },
    (error) => {
      errorToast(
        error instanceof UnknownOutcome ? MAYBE_TAKEN : errorText(error, 'Error', cardRefusal(error)),
      );
      dispatch(getUserRequest());
    },
  );
  // However late the money comes: from then on another press would mean more of it.
  useFlip(({ payments }) => payments.dealerWalletAdded, onClose);

  return (
    open && (
      <WalletDialog
        balance={user.wallet_balance ?? 0}
        busy={adding.busy}
        onAdd={adding.run}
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
  onAdd: (order: TopUp) => void;
  onCancel: () => void;
}

function WalletDialog({ balance, busy, onAdd, onCancel }: WalletDialogProps) {
  const form = useForm(rules);
  const { amount, ...card } = form.fields;

  const handleAddBalance = () => {
    if (!form.check()) return;
    const { amount: cardMoney, ...typed } = form.values();
    onAdd({ cardDetails: cardDetails(typed), cardName: typed.cardName, cardMoney });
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
