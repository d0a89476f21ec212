import { StyleSheet, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { UIButton } from '@/components/buttons/UIButton';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { errorToast } from '@/components/overlays/toasts';
import { isPast, type PickedTime } from '@/utils/pickedTime';
import { writeSchedule } from '@/utils/schedule';
import { useAction } from '@/utils/useAction';

import type { Chat } from '../useChat';

interface TestDriveProps {
  chat: Chat;
  picked: PickedTime;
  setPicked: (change: (picked: PickedTime) => PickedTime) => void;
}

/** Proposes a date: for a test drive, or whatever else the chat arranges. */
export function TestDrive({ chat, picked, setPicked }: TestDriveProps) {
  const { date, time } = picked;
  const timeError = date && isPast(picked) ? 'Please Enter a Future Time' : '';
  const request = useAction(
    async () => {
      if (date && time) await chat.arrange('propose', writeSchedule(date, time));
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );
  return (
    <View style={styles.form}>
      <View style={styles.fields}>
        <DateField
          label="Date:"
          value={date}
          minimum={new Date()}
          dismissal="empties"
          onChange={(day) => setPicked((before) => ({ ...before, date: day }))}
        />
        <TimeField
          label="Time:"
          value={time}
          error={timeError}
          dismissal="empties"
          onChange={(clock) => setPicked((before) => ({ ...before, time: clock }))}
        />
      </View>
      <UIButton
        text="Send Request"
        size="large"
        loading={request.busy}
        disabled={request.busy || !date || !time || timeError !== ''}
        onPress={() => request.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  fields: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
});
