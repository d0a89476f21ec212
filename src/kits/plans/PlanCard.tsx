import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { HtmlBox } from '@/components/page/HtmlBox';
import { Loaded } from '@/components/states/Loaded';
import { S3_URL } from '@/config';
import { Colors, Shadows } from '@/theme';

import { PlanChips, PlanPrice, PlanTotals, type PlanChipsProps } from './PlanParts';
import type { PlanPurchase } from './usePlanPurchase';

interface PlanCardProps {
  purchase: PlanPurchase;
  chips: Omit<PlanChipsProps, 'purchase' | 'plans'>;
  /** Nothing is added up without it. */
  amount: number | undefined;
  /** The button that goes on. */
  children: ReactNode;
}

/** The plans on offer for a car or for a dealer, and what the selected one costs and brings. */
export function PlanCard({ purchase, chips, amount, children }: PlanCardProps) {
  const { plans, selected } = purchase;
  const shown = plans.filter(
    ({ visible, type }) => visible && (purchase.isOffered(type) || chips.isFixed?.(type)),
  );
  return (
    <View style={styles.card}>
      <Image
        source={`${S3_URL}assets/logos/vantrel.png`}
        accessibilityLabel="vantrel"
        style={styles.logo}
        contentFit="contain"
      />
      <View style={styles.divider} />
      <Loaded query={purchase.list}>
        {() => (
          <>
            {selected && <PlanPrice plan={selected} />}
            <PlanChips purchase={purchase} plans={shown} {...chips} />
            {amount !== undefined && <PlanTotals amount={amount} />}
            {children}
            {selected?.description && <HtmlBox html={selected.description} />}
          </>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  logo: { width: 140, height: 36, alignSelf: 'center' },
  divider: { height: 1, backgroundColor: Colors.lightGray },
});
