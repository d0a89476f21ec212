import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { SubscriptionPlan } from '@/api/records';
import { Colors, Fonts } from '@/theme';
import { formatCurrency } from '@/utils/format';

import { planPeriod, planPrice } from './planTexts';
import type { PlanPurchase } from './usePlanPurchase';

export const PlanPrice = ({ plan }: { plan: SubscriptionPlan }) => (
  <Text style={styles.price}>
    {planPrice(plan)}
    <Text style={styles.period}>{planPeriod(plan)}</Text>
  </Text>
);

export interface PlanChipsProps {
  purchase: PlanPurchase;
  plans: SubscriptionPlan[];
  /** All, unless given. */
  perRow?: number;
  /** The filling of a chip that stands out. */
  colorOf: (type: string) => string | undefined;
  isFixed?: (type: string) => boolean;
}

export const PlanChips = ({ purchase, plans, perRow, colorOf, isFixed }: PlanChipsProps) => (
  <View role="radiogroup" aria-label="Plans" style={styles.chips}>
    {plans.map(({ type, name }) => {
      const color = colorOf(type);
      const ink = color ? Colors.white : Colors.gray;
      return (
        <Pressable
          key={type}
          role="radio"
          aria-checked={type === purchase.selectedPlan}
          disabled={isFixed?.(type)}
          style={[
            styles.chip,
            { width: `${90 / (perRow ?? plans.length)}%` },
            color !== undefined && { backgroundColor: color },
          ]}
          onPress={() => purchase.selectPlan(type)}
        >
          <Ionicons name="checkmark-circle" size={18} color={ink} />
          <Text style={[styles.chipText, { color: ink }]}>{name}</Text>
        </Pressable>
      );
    })}
  </View>
);

export const PlanTotals = ({ amount }: { amount: number }) => (
  <View>
    <View style={styles.total}>
      <Text style={styles.totalText}>Sub Total: </Text>
      <Text style={styles.totalText}>{formatCurrency(amount)}</Text>
    </View>
    <View style={styles.divider} />
    <View style={styles.total}>
      <Text style={styles.grandTotal}>Total Amount: </Text>
      <Text style={styles.grandTotal}>{formatCurrency(amount)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  price: { ...Fonts.fontBold, ...Fonts.h6, lineHeight: 38, textAlign: 'center', color: Colors.labelColor },
  period: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.lightText },

  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: '3%', rowGap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 86,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: Colors.lightBackground,
  },
  chipText: { ...Fonts.fontSemiBold, ...Fonts.small, flexShrink: 1 },

  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10 },
  totalText: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.lightText },
  grandTotal: { ...Fonts.fontBold, ...Fonts.h2, color: Colors.labelColor },
  divider: { height: 1, backgroundColor: Colors.lightGray },
});
