import { StyleSheet } from 'react-native';

import type { UserAccount } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { FormScroll } from '@/components/fields/FormScroll';
import { HtmlBox } from '@/components/page/HtmlBox';
import { Section } from '@/components/page/Section';
import { StatusTag } from '@/components/page/StatusTag';
import { Loaded } from '@/components/states/Loaded';
import { hasDearestPlan, holdsPlan, plansAbove, type CarWithPlans } from '@/kits/plans/entitlements';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { usePlans } from '@/kits/plans/usePlans';

interface PlanStepProps {
  car: CarWithPlans;
  user: UserAccount;
  onDone: () => void;
}

/** Offers the plans above the car's own. Nobody has to take one. */
export function PlanStep({ car, user, onDone }: PlanStepProps) {
  const { data: plans = [] } = usePlans('car');
  const above = plansAbove(car, plans);
  const purchase = usePlanPurchase('car', { car });
  const { selected, selectedPlan, busy } = purchase;
  const isHeld = holdsPlan(car, selectedPlan);
  const hasPlan = plans.some(({ type }) => holdsPlan(car, type));
  const isPaid = (type: string) => holdsPlan(user.role === 'user' ? car : { badges: car.badges }, type);

  const upgrade = () => {
    // Once paid, it's no longer on offer: it stays selected, so that the button can say so.
    purchase.selectPlan(selectedPlan);
    purchase.subscribe();
  };

  if (hasDearestPlan(car, plans))
    return (
      <FormScroll contentContainerStyle={styles.content}>
        <UIButton text="Continue" size="large" onPress={onDone} />
      </FormScroll>
    );
  return (
    <FormScroll contentContainerStyle={styles.content}>
      <ButtonPair>
        <UIButton
          text={isHeld ? 'Upgraded' : 'Upgrade'}
          type="secondary"
          kind={isHeld ? 'success' : undefined}
          size="large"
          done={isHeld}
          loading={busy}
          disabled={!selected || isHeld || busy}
          onPress={upgrade}
        />
        <UIOutlineButton text={hasPlan ? 'Continue' : 'Skip'} size="large" onPress={onDone} />
      </ButtonPair>
      <Loaded query={purchase.list}>
        {() => (
          <ChoiceButtons
            label="Plan"
            style={styles.plans}
            options={above.map(({ type, name, amount = 0 }) => ({
              value: type,
              text: `${name} (₹${amount})`,
              icon: () => isPaid(type) && <StatusTag text="Paid" />,
            }))}
            value={selectedPlan}
            onChange={purchase.selectPlan}
          />
        )}
      </Loaded>
      {selected?.description && (
        <Section>
          <HtmlBox html={selected.description} />
        </Section>
      )}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  plans: { flexDirection: 'column' },
});
