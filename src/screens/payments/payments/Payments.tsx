import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { BankAccount } from '@/api/records';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { StatusTag } from '@/components/page/StatusTag';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { Colors, Shadows, Texts } from '@/theme';

import { AddWalletBalance } from './AddWalletBalance';
import { BankAccounts } from './BankAccounts';
import { IdentityPanel } from './IdentityPanel';

/** What the user pays with. A screen that needs an account opens this one with `onSelect` and gets the one pressed. */
export function Payments({ route, navigation }: ScreenProps<'Payments'>) {
  useRegisterScreen(ScreenNames.GENERAL_FINANCIAL_ACCOUNT_LIST);
  const { onSelect } = route.params;
  const user = useStore((state) => state.user.user);
  const verified = Boolean(user?.userVerified);
  const [toppingUp, setToppingUp] = useState(false);

  const select = (account: BankAccount) => {
    navigation.goBack();
    onSelect?.(account);
  };

  return (
    <>
      <Page
        title="Payment Methods"
        from={onSelect ? 'Back' : 'Account'}
        showNotifications={false}
        withButton={user?.role === 'dealer'}
      >
        {!verified && <IdentityPanel />}
        <Text role="heading" style={styles.caption}>
          Payment Methods
        </Text>
        <View style={styles.card}>
          {verified ? (
            <StatusTag text="Verified" icon="shield-checkmark" />
          ) : (
            <StatusTag text="Unverified" color={Colors.orange} />
          )}
          <BankAccounts verified={verified} onSelect={onSelect && select} />
        </View>
      </Page>
      {user?.role === 'dealer' && (
        <>
          <UIFABButton
            aria-label="Add Wallet Balance"
            icon={<Ionicons name="wallet" size={28} color={Colors.white} />}
            onPress={() => setToppingUp(true)}
          />
          <AddWalletBalance user={user} open={toppingUp} onClose={() => setToppingUp(false)} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  caption: { ...Texts.title, marginTop: 4, color: Colors.labelColor },
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
});
