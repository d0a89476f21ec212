import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { FormScroll } from '@/components/fields/FormScroll';
import { pickedPlace } from '@/components/media/useMapAddress';
import { FootBar } from '@/components/page/FootBar';
import { StepTiles, type Step } from '@/components/page/StepTiles';
import { useSteps } from '@/components/page/useSteps';
import type { RouteParams } from '@/shell/routeParams';
import { errorToast } from '@/utils/toasts';

import { emptyDraft, isPlaceKnown, startOf, type Draft } from './draft';
import { LocationStep } from './LocationStep';
import { TimeStep } from './TimeStep';
import { useBooking } from './useBooking';

const steps: Step[] = [
  { title: 'Location', icon: 'location' },
  { title: 'Date & Time', icon: 'calendar' },
];

type BookingFormProps = RouteParams['TestDrive'] & { showBooked: () => Promise<boolean> };

export function BookingForm({ showBooked, ...drive }: BookingFormProps) {
  const { goBack } = useNavigation();
  const [fields, setFields] = useState(emptyDraft);
  const [address, setAddress] = useState(emptyDraft.address);
  const draft: Draft = { ...fields, address };
  const { step, goOn } = useSteps();
  const [message, setMessage] = useState('');
  /** The chat has settled the time: only the place is open. */
  const isAgreed = Boolean(drive.scheduledDate && drive.scheduledTime);
  const booking = useBooking(drive.carId, {
    showBooked,
    tellTaken: (text) => {
      if (!isAgreed) setMessage(text);
      else if (text) errorToast(text);
    },
  });

  const change = (changed: Partial<Draft>) => {
    setFields((before) => ({ ...before, ...changed }));
    // It spoke of what was chosen before.
    setMessage('');
  };
  function confirm() {
    // Whoever has typed over the place on the map means another one.
    if (draft.place === 'Mylocation' && !pickedPlace(address))
      return errorToast('Please pick correct location');
    if (!isAgreed && step === 0) return goOn();
    if (!isAgreed && (!draft.date || !draft.time)) return setMessage('Please Select Date & Time');
    booking.run({ draft, scheduled: startOf(draft, drive) });
  }

  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        {!isAgreed && (
          <View style={styles.steps}>
            <StepTiles steps={steps} current={step} />
          </View>
        )}
        {isAgreed || step === 0 ? (
          <LocationStep draft={draft} change={change} setAddress={setAddress} car={drive} />
        ) : (
          <TimeStep draft={draft} change={change} message={message} />
        )}
      </FormScroll>
      <FootBar below>
        <ButtonPair style={styles.buttons}>
          <UIButton text="Back" type="outline" size="large" onPress={goBack} />
          <UIButton
            text="Confirm"
            type="secondary"
            size="large"
            pale={!isPlaceKnown(draft)}
            loading={booking.busy}
            disabled={booking.busy || !isPlaceKnown(draft)}
            onPress={confirm}
          />
        </ButtonPair>
      </FootBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 20 },
  /** From edge to edge, right below the header. */
  steps: { marginHorizontal: -16, marginTop: -16 },
  buttons: { flexGrow: 1 },
});
