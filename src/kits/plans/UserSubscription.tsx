import { UIButton } from '@/components/buttons/UIButton';
import { Colors } from '@/theme';

import { holdsPlan, type PlanHolder } from './entitlements';
import { PlanCard } from './PlanCard';
import { PlanSheet, useLeave, type PlanSheetProps } from './PlanSheet';

/** Offers the plans for one car. A plan that the car holds already can't be bought again. */
export function UserSubscription({ badges = [], certifier, ...sheet }: PlanSheetProps & PlanHolder) {
  const { purchase } = sheet;
  const { selected, selectedPlan, busy } = purchase;
  const leave = useLeave(sheet);

  const isHeld = (type: string) => holdsPlan({ badges, certifier }, type);
  const selectedIsHeld = selected !== undefined && isHeld(selectedPlan);

  return (
    <PlanSheet {...sheet} title="Upgrade Your Car" leave={leave}>
      <PlanCard
        purchase={purchase}
        amount={selected && (selected.amount ?? 0)}
        chips={{
          colorOf: (type) =>
            (type === selectedPlan && Colors.orange) || (isHeld(type) && Colors.green) || undefined,
          isFixed: isHeld,
        }}
      >
        <UIButton
          text="Continue"
          loading={busy}
          disabled={busy || !selected}
          containerStyle={selectedIsHeld && { backgroundColor: Colors.green }}
          onPress={selectedIsHeld ? leave : purchase.subscribe}
        />
      </PlanCard>
    </PlanSheet>
  );
}
