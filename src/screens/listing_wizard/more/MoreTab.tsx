import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Sent } from '@/api/updateListing';
import { FormScroll } from '@/components/fields/FormScroll';
import { Section } from '@/components/page/Section';
import { IdentityStep, IdentityTiles } from '@/kits/identity/steps/IdentityStep';
import { useConfig } from '@/kits/identity/useConfig';
import { useIdentityCheck, type IdentityCheck } from '@/kits/identity/useIdentityCheck';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { AddressBox } from '@/kits/listing/location/AddressBox';
import { useSubmission } from '@/kits/listing/location/useSubmission';
import { usePlans } from '@/kits/plans/usePlans';

import { isUnderReview } from '../carUpload/completeness';
import { PlanStep } from './PlanStep';
import { StepMarks } from './StepMarks';
import { firstStep, LOCATION, PLAN, VERIFICATION } from './steps';
import { submissionFields } from './submission';

const steps = ['Verification', 'Plan', 'Location'];

/** Who sells, with which plan, and where the vehicle is: then the listing goes to the operator for review. */
export function MoreTab({ listing, user, save, onNext }: TabProps) {
  const { data: plans = [] } = usePlans('car');
  const [reached, setReached] = useState(VERIFICATION);
  const check = useIdentityCheck(() => setReached(PLAN));
  // What is known later only leads on, never back.
  const step = Math.max(reached, firstStep(user, listing, plans));
  const { place, setPlace, submit, busy } = useSubmission(
    (picked) => submissionFields(picked, user),
    (fields) => save('submission', ({ additionalInfo = '' }): Sent<'car'> => ({ ...fields, additionalInfo })),
    onNext,
  );

  const isPicked = step === LOCATION && place.text !== '';
  return (
    <>
      {user.role !== 'dealer' && <StepMarks steps={steps} current={step} />}
      {step === VERIFICATION && <Verification check={check} onSkip={() => setReached(PLAN)} />}
      {step === PLAN && <PlanStep car={listing} user={user} onDone={() => setReached(LOCATION)} />}
      {step === LOCATION && (
        <View style={styles.map}>
          <AddressBox currentAddress={place} setcurrentAddress={setPlace} location={listing.location} />
        </View>
      )}
      <WizardBar
        ready={isPicked || isUnderReview(listing)}
        unsaved={step === VERIFICATION && check.aadhaarNumber !== ''}
        disabled={!isPicked}
        loading={busy}
        onAction={submit}
      />
    </>
  );
}

function Verification({ check, onSkip }: { check: IdentityCheck; onSkip: () => void }) {
  const config = useConfig();
  return (
    <FormScroll key={check.currentPosition} contentContainerStyle={styles.page}>
      <Section title={check.currentPosition === 0 ? 'Ownership Verification' : ''} style={styles.card}>
        <IdentityTiles check={check} />
        <IdentityStep
          check={check}
          config={config}
          setSkipVerification={onSkip}
          iswithoutDealmodal
          onCancel={() => check.update({ currentPosition: 0 })}
        />
      </Section>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  page: { padding: 16 },
  card: { padding: 0, overflow: 'hidden' },
});
