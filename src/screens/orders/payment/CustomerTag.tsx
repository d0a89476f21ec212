import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { StatusTag } from '@/components/page/StatusTag';
import { useStore } from '@/store';
import { Colors } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { styles } from './Payment.styles';

/** Tells whether the buyer's identity is verified, and has the server look the buyer up as a customer. */
export function CustomerTag({ user }: { user: UserAccount | null }) {
  const refreshCustomer = useStore((state) => state.payments.refreshCustomer);
  const lookup = useAction(
    () => api.get('payments/customer'),
    () => errorToast('error', SOMETHING_WENT_WRONG),
  );
  const getCustomer = useEffectEvent(lookup.run);
  useEffect(() => {
    if (user) getCustomer();
  }, [user, refreshCustomer]);

  if (lookup.busy) {
    return (
      <View style={styles.checking}>
        <ActivityIndicator size="small" color={Colors.white} accessibilityLabel="Loading" />
      </View>
    );
  }
  return user?.userVerified ? (
    <StatusTag text="Verified" icon="shield-checkmark" />
  ) : (
    <StatusTag text="Unverified" icon="alert-circle" color={Colors.lightRed} />
  );
}
