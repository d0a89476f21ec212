import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { startPayment } from '@/kits/plans/startPayment';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useFlip } from '@/store/useFlip';
import { Colors, Fonts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, useField } from '@/utils/useField';

const log = () => void logEvent('add_wallet_balance_selling_mobile_click', ScreenNames.MY_VEHICLES_SELLING);

const amountError = (text: string) => {
  if (text === '') return 'Please enter valid amount';
  return Number(text) === 0 ? 'Invalid amount' : '';
};

/** For dealers on the free plan: what they can spend, and the way to add to it through the payment gateway. */
export function WalletRow({ user }: { user: UserAccount }) {
  const [open, setOpen] = useState(false);
  /** Stays for the next opening. */
  const amount = useField({ accepts: digitsOnly, typed: amountError });
  const toggle = () => {
    setOpen(!open);
    log();
  };
  const topUp = useAction(
    async () => {
      await startPayment({ amount: amount.value, subType: 'dealer_wallet', type: 'dealer_wallet' });
      log();
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  useFlip(
    ({ payments }) => payments.dealerWalletAdded,
    () => setOpen(false),
  );

  return (
    <View style={styles.row}>
      <View style={styles.balance}>
        <Ionicons name="wallet" size={18} color={Colors.white} />
        <Text style={styles.text}>Wallet Balance: ₹{user.wallet_balance ?? 0}</Text>
      </View>
      <UIButton
        text="Add Balance"
        type="outline"
        loading={topUp.busy}
        containerStyle={styles.add}
        onPress={toggle}
      />
      {open && (
        <FormDialog
          title="Add Wallet Balance"
          action="Add Balance"
          busy={topUp.busy}
          disabled={amount.value === ''}
          onSubmit={() => amount.check() && topUp.run()}
          onCancel={toggle}
        >
          <LabelledField label="Amount" field={amount} placeholder="Amount" keyboardType="number-pad" />
        </FormDialog>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingTop: 10 },
  balance: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.primary_Color,
  },
  add: { width: 130 },
  text: { ...Fonts.fontSemiBold, ...Fonts.small, flexShrink: 1, color: Colors.white },
});
