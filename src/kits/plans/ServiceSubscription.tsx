import { StyleSheet, Text } from 'react-native';

import { SERVICE_PAYMENT_ICON, SERVICE_PAYMENT_NOT_ICON } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { Loaded } from '@/components/states/Loaded';
import { Colors, Fonts, Texts } from '@/theme';

import { PlanChips, PlanPrice, PlanTotals } from './PlanParts';
import { PlanSheet, useLeave, type PlanSheetProps } from './PlanSheet';

/** Offers a service provider's plans. The free one needs no payment: it only closes the sheet. */
export function ServiceSubscription(sheet: Omit<PlanSheetProps, 'protectedValue'>) {
  const { purchase } = sheet;
  const { plans, selected, selectedPlan, busy } = purchase;
  const leave = useLeave(sheet);
  const isFree = selectedPlan.includes('free');

  return (
    <PlanSheet {...sheet} title="Subscribe For vantrel" leave={leave} light>
      <Loaded query={purchase.list}>
        {() => (
          <>
            <Text style={styles.label}>Amount</Text>
            {selected && <PlanPrice plan={selected} />}
            <PlanChips
              purchase={purchase}
              plans={plans}
              colorOf={(type) => (type === selectedPlan ? Colors.labelColor : undefined)}
            />
            <Image
              source={isFree ? SERVICE_PAYMENT_NOT_ICON : SERVICE_PAYMENT_ICON}
              style={styles.picture}
              contentFit="contain"
            />
            <Text style={styles.description}>{selected?.description}</Text>
            {selected && <PlanTotals amount={selected.amount ?? 0} />}
            <UIButton
              text={isFree ? 'Continue' : 'Pay Here'}
              loading={busy}
              disabled={busy || !selected}
              onPress={isFree ? leave : purchase.subscribe}
            />
          </>
        )}
      </Loaded>
    </PlanSheet>
  );
}

const styles = StyleSheet.create({
  label: { ...Fonts.fontMedium, ...Fonts.h2, textAlign: 'center', color: Colors.lightText },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  description: {
    ...Texts.text,
    textAlign: 'center',
    color: Colors.darkText,
  },
});
