import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { DealerSubscription } from '@/kits/plans/DealerSubscription';
import { ServiceSubscription } from '@/kits/plans/ServiceSubscription';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { useStore } from '@/store';
import { Colors, Fonts, Texts } from '@/theme';

import { canUpgrade, planStatus } from './plan';

const sheets = { dealer: DealerSubscription, service: ServiceSubscription };

interface PlanBlockProps {
  kind: keyof typeof sheets;
  user: UserAccount;
}

/** The plan of a dealer or a service provider, and the way to a dearer one. */
export function PlanBlock({ kind, user }: PlanBlockProps) {
  const allPlans = useStore((state) => state.subscriptions.combinedList);
  const purchase = usePlanPurchase(kind);
  // The sheet asks for plans again that couldn't be had.
  const upgradable = purchase.list.isError || canUpgrade(purchase.plans, user);
  const PlanSheet = sheets[kind];

  const { subscribed, subscriptionType = '', subscriptionEndDate } = user;
  return (
    <View style={styles.block}>
      <View style={styles.status}>
        {subscribed && subscriptionType && !subscriptionType.includes('free') && (
          <Ionicons name="checkmark-circle" size={18} color={Colors.green} />
        )}
        <Text style={[styles.statusText, subscribed && styles.subscribed]}>{planStatus(allPlans, user)}</Text>
      </View>
      {subscriptionEndDate && (
        <Text style={styles.validity}>Validity: {dayjs(subscriptionEndDate).format('DD/MM/YYYY')}</Text>
      )}
      <UIButton
        text={upgradable ? 'Upgrade' : 'Subscribed'}
        disabled={!upgradable}
        containerStyle={[styles.button, !upgradable && styles.current]}
        onPress={purchase.show}
      />
      <PlanSheet purchase={purchase} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', gap: 8, marginTop: 4 },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  statusText: {
    ...Texts.caption,
    ...Fonts.fontMedium,
    flexShrink: 1,
    maxWidth: '90%',
    textAlign: 'center',
    color: Colors.gray,
  },
  subscribed: { maxWidth: '100%', color: Colors.black },
  validity: { ...Texts.caption, color: Colors.lightText },
  button: { width: 160, height: 40, borderRadius: 8 },
  current: { backgroundColor: Colors.green },
});
