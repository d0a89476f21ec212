import { UIButton } from '@/components/buttons/UIButton';
import { Colors } from '@/theme';

import { PlanCard } from './PlanCard';
import { PlanSheet, useLeave, type PlanSheetProps } from './PlanSheet';

/** Offers a dealer the plans beside the present one. */
export function DealerSubscription(sheet: PlanSheetProps) {
  const { purchase } = sheet;
  const { plans, selected, selectedPlan, currentPlan, busy } = purchase;
  const current = plans.find(({ type }) => type === currentPlan);

  return (
    <PlanSheet {...sheet} title="Subscribe" leave={useLeave(sheet)}>
      <PlanCard
        purchase={purchase}
        amount={selected?.amount || current?.amount || undefined}
        chips={{
          perRow: 2,
          colorOf: (type) =>
            (type === currentPlan && Colors.green) || (type === selectedPlan && Colors.orange) || undefined,
          isFixed: (type) => type === currentPlan || type.includes('free'),
        }}
      >
        <UIButton
          text="Continue"
          loading={busy}
          disabled={busy || !selected || selectedPlan === currentPlan}
          onPress={purchase.subscribe}
        />
      </PlanCard>
    </PlanSheet>
  );
}
