import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import type { BankAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { AddVirtualBankForm } from '@/kits/payments/forms/AddVirtualBankForm';
import { AddButton, MethodBox } from '@/kits/payments/methods/MethodBox';
import { MethodRow } from '@/kits/payments/methods/MethodRow';
import { useVirtualAccounts } from '@/kits/payments/methods/useVirtualAccounts';
import { Colors, Texts } from '@/theme';

interface BankAccountsProps {
  verified: boolean;
  /** Makes the accounts buttons. */
  onSelect?: (account: BankAccount) => void;
}

/** The user's virtual bank accounts, with the form for another one. */
export function BankAccounts({ verified, onSelect }: BankAccountsProps) {
  const { accounts, adding, setAdding } = useVirtualAccounts();

  const rows = (list: BankAccount[]) => (
    <View style={styles.list}>
      {onSelect && <Text style={styles.hint}>Press an account to choose it</Text>}
      {list.map((account) => (
        <Pressable
          key={account.id}
          role={onSelect && 'button'}
          disabled={!onSelect}
          onPress={() => onSelect?.(account)}
        >
          <MethodRow icon="business" name={account.name ?? ''} />
        </Pressable>
      ))}
      {accounts.isFetching && (
        <View style={styles.veil}>
          <ActivityIndicator size="large" color={Colors.primary_Color} accessibilityLabel="Loading" />
        </View>
      )}
    </View>
  );

  return (
    <MethodBox
      icon="business"
      title="Bank Account"
      button={
        <AddButton
          text="Add Bank"
          containerStyle={!verified && styles.unverified}
          textStyle={!verified && styles.unverifiedText}
          onPress={() => setAdding(true)}
        />
      }
    >
      <Loaded query={accounts}>{(list) => list.length > 0 && rows(list)}</Loaded>
      <AddVirtualBankForm open={adding} onClose={() => setAdding(false)} />
    </MethodBox>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  hint: { ...Texts.text, color: Colors.darkText },
  unverified: { backgroundColor: '#DFDFDF' },
  unverifiedText: { color: Colors.grey_light },
  // Covers the rows while they are loaded anew, so that the page keeps its height.
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Colors.lightBackground },
});
