import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { sendAndLook } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { LabelledField } from '@/components/fields/LabelledField';
import { FormDialog } from '@/components/overlays/FormDialog';
import { mergeUser } from '@/store/session';
import { readAccount } from '@/store/user';
import { Colors, Texts } from '@/theme';
import { UPI_REGEX } from '@/utils/patterns';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { rule, useField } from '@/utils/useField';

interface ClaimProps {
  user: UserAccount;
  reward: number;
}

/** Whoever has given a UPI id has claimed the reward. */
export function Claim({ user: { email, upiId }, reward }: ClaimProps) {
  const [isOpen, setIsOpen] = useState(false);
  const upi = useField({ typed: rule('UPI is required', UPI_REGEX, 'Invalid UPI') });
  const adding = useAction(
    async () => {
      const claimed = upi.value;
      await sendAndLook(
        () => api.patch('user', { type: 'upi', upiId: claimed }),
        async () => {
          const account = await readAccount();
          mergeUser(email, { upiId: account.upiId });
          return account.upiId === claimed;
        },
      );
      mergeUser(email, { upiId: claimed });
    },
    () => errorToast('Error adding UPI'),
    () => {
      successToast('UPI added successfully');
      setIsOpen(false);
    },
  );
  return (
    <View style={styles.claim}>
      <UIButton
        text={upiId ? 'Claimed' : 'Claim'}
        size="large"
        kind={upiId ? 'success' : undefined}
        done={Boolean(upiId)}
        disabled={Boolean(upiId) || reward === 0}
        onPress={() => setIsOpen(true)}
      />
      {upiId && (
        <Text style={styles.text}>
          Note: Once you claim the ticket, offer will be closed for you and money will be credited with in
          24-48 hours.
        </Text>
      )}
      {isOpen && (
        <FormDialog
          title="Add UPI"
          action="Add"
          busy={adding.busy}
          disabled={upi.value === ''}
          staysWhileBusy
          onSubmit={() => upi.check() && adding.run()}
          onCancel={() => setIsOpen(false)}
        >
          <Text style={styles.text}>
            Add Your UPI for Instant Money Deposits! Please Note: Funds may take 24-48 hours to be credited.
          </Text>
          <LabelledField
            label="UPI"
            placeholder="98XXXXXX10@bank"
            autoCapitalize="none"
            autoCorrect={false}
            field={upi}
          />
        </FormDialog>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  claim: { gap: 10 },
  text: { ...Texts.text, color: Colors.lightText },
});
