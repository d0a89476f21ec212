import type { SubscriptionPlan } from '@/api/records';
import { formatCurrency } from '@/utils/format';

/** The car plan "free" has a price, ₹0; other plans without one are given for free. */
export const planPrice = ({ type, subType, amount = 0 }: SubscriptionPlan) =>
  amount === 0 && (type !== 'free' || subType === 'service') ? 'Free' : formatCurrency(amount);

export const planPeriod = ({ months = 0 }: SubscriptionPlan) =>
  months > 0 ? ` /${months} ${months === 1 ? 'month' : 'months'}` : '';
