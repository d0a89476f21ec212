import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, Text, View } from 'react-native';

import { Loaded } from '@/components/Loaded';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore } from '@/store';
import { Colors } from '@/theme';

import { AddVirtualBankForm } from '../forms/AddVirtualBankForm';
import { IdentityPanel } from './IdentityPanel';
import { AddButton, MethodBox } from './MethodBox';
import { MethodRow } from './MethodRow';
import { styles } from './Payments.styles';
import { StatusTag } from './StatusTag';
import { useVirtualAccounts } from './useVirtualAccounts';

/** What the user pays with. A screen that asks for one account gets the one that is pressed. */
export function Payments({ route, navigation }: ScreenProps<'Payments'>) {
  const { onSelect } = route.params;
  const user = useStore((state) => state.user.user);
  const verified = user?.userVerified;
  const { accounts, adding, setAdding } = useVirtualAccounts();
  useEffect(() => void registerScreen(ScreenNames.GENERAL_FINANCIAL_ACCOUNT_LIST), []);

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader title="Payment Methods" showBack subTitle="Account" showNotifications={false} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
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
            <Loaded query={accounts}>
              {(list) => (
                <View style={styles.list}>
                  {list.map((account) => (
                    <MethodRow key={account.id} icon="business" name={account.name ?? ''} />
                  ))}
                  {accounts.isFetching && (
                    <View style={styles.veil}>
                      <ActivityIndicator size="large" color={Colors.primary_Color} />
                    </View>
                  )}
                </View>
              )}
            </Loaded>
          </MethodBox>
        </View>
      </ScrollView>
      <AddVirtualBankForm open={adding} onClose={() => setAdding(false)} />
    </View>
  );
}
