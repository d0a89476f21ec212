import { StyleSheet } from 'react-native';

import type { SubscriptionPlan, UserAccount } from '@/api/records';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { FormScroll } from '@/components/fields/FormScroll';
import { HtmlBox } from '@/components/page/HtmlBox';
import { Section } from '@/components/page/Section';
import type { CarWithPlans } from '@/screens/payments/plans/entitlements';
import { usePlanPurchase } from '@/screens/payments/plans/usePlanPurchase';

import { plansAbove } from './steps';

interface PlanStepProps {
  car: CarWithPlans;
  user: UserAccount;
  plans: SubscriptionPlan[];
  onDone: () => void;
}

/** Offers the plans above the car's own. Nobody has to take one. */
export function PlanStep({ car, plans, onDone }: PlanStepProps) {
  const offered = plansAbove(car, plans);
  const isOffered = (type: string) => offered.some((plan) => plan.type === type);
  const purchase = usePlanPurchase('car', { carId: car.carId, isOffered });
  const chosen = offered.find(({ type }) => type === purchase.selectedPlan);
  return (
    <FormScroll contentContainerStyle={styles.content}>
      <ButtonPair>
        <UIButton
          text="Upgrade"
          type="secondary"
          size="large"
          loading={purchase.busy}
          disabled={!chosen || purchase.busy}
          onPress={purchase.subscribe}
        />
        <UIOutlineButton text="Skip" size="large" onPress={onDone} />
      </ButtonPair>
      <ChoiceButtons
        label="Plan"
        style={styles.plans}
        options={offered.map(({ type, name, amount }) => ({ value: type, text: `${name} (₹${amount})` }))}
        value={chosen?.type}
        onChange={purchase.selectPlan}
      />
      {chosen?.description && (
        <Section>
          <HtmlBox html={chosen.description} />
        </Section>
      )}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  plans: { flexDirection: 'column' },
});
