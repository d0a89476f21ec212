import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { startPayment } from '@/kits/plans/startPayment';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useFlip } from '@/store/useFlip';
import { Colors, Fonts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { chooseSlot, getSlots, isOffered, type Slot } from './slots';

interface SlotSheetProps {
  ref: Ref<Pick<SheetHandle, 'present'>>;
  carId: string;
  /** A press on the chosen time of the other day lets go of the choice. */
  choosesByTime?: boolean;
}

const NO_SLOT = 'Please select a slot';
const days = [
  { day: 'today', title: 'Today' },
  { day: 'tomorrow', title: 'Tomorrow' },
] as const;

/**
 * Where the winner of an auction books a time to collect the car, and pays for it. It closes when the server reports on
 * that payment; its host then reads the bidding again.
 */
export function SlotSheet({ ref, carId, choosesByTime }: SlotSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const [slots, setSlots] = useState(() => getSlots());
  const [chosen, setChosen] = useState<Slot>();
  useImperativeHandle(ref, () => ({
    present: () => {
      setSlots(getSlots());
      sheet.current?.present();
    },
  }));
  useFlip(
    ({ payments }) => payments.bookNowPayment,
    () => sheet.current?.dismiss(),
  );

  const booking = useAction(
    async ({ day, time }: Slot) => {
      await startPayment({ type: 'bid_token', carId, slotDay: day, slotTime: time });
      logEvent('handle_book_now_mobile_click', ScreenNames.BUYER_CAR_DETAILS, { carId });
    },
    (error) => errorToast(errorText(error, 'error', SOMETHING_WENT_WRONG)),
  );
  const bookNow = () => {
    if (chosen && isOffered(chosen)) return booking.run(chosen);
    // The sheet may have been open for hours.
    setSlots(getSlots());
    setChosen(undefined);
    errorToast(NO_SLOT);
  };

  return (
    <Sheet ref={sheet} aria-label="Book Your Slot" snapPoints={[1, '100%']}>
      <View style={styles.contents}>
        <Text role="heading" style={styles.title}>
          Book Your Slot
        </Text>
        <CloseMark style={styles.close} onPress={() => sheet.current?.dismiss()} />
        {days.map(({ day, title }) => (
          <View key={day} style={styles.day}>
            <Text role="heading" style={styles.heading}>
              {title}
            </Text>
            {day === 'today' && slots.today.length === 0 && (
              <Text style={styles.none}>No slots available today.</Text>
            )}
            <View style={styles.times}>
              {slots[day].map((time) => {
                const isChosen = chosen?.day === day && chosen.time === time;
                return (
                  <Pressable
                    key={time}
                    role="radio"
                    aria-checked={isChosen}
                    aria-label={`${title}, ${time}`}
                    style={[styles.time, isChosen && styles.chosen]}
                    onPress={() => setChosen(chooseSlot(chosen, { day, time }, choosesByTime))}
                  >
                    <Text style={[styles.text, isChosen && styles.chosenText]}>{time}</Text>
                  </Pressable>
                );
              })}
            </View>
          </View>
        ))}
        <UIButton
          text="Book Now"
          size="large"
          loading={booking.busy}
          disabled={!chosen || booking.busy}
          onPress={bookNow}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  contents: { gap: 20, padding: 16 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, textAlign: 'center', color: Colors.labelColor },
  close: { position: 'absolute', top: 12, right: 12 },
  day: { gap: 10 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.darkText },
  none: {
    ...Fonts.fontMedium,
    ...Fonts.sub2,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.lightText,
    backgroundColor: Colors.lightBackground,
  },
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
  time: {
    width: '48%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.orange, backgroundColor: Colors.orange },
  text: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.black },
  chosenText: { color: Colors.white },
});
