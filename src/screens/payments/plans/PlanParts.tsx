import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import type { SubscriptionPlan } from '@/api/records';
import { Colors } from '@/theme';
import { formatCurrency } from '@/utils/format';

import { styles } from './PlanParts.styles';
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

export const PlanChips = ({ purchase, plans, perRow = plans.length, colorOf, isFixed }: PlanChipsProps) => (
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
            { width: `${90 / perRow}%` },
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
