import { StyleSheet, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { isPast, type PickedTime } from '@/utils/pickedTime';

interface TestDriveProps {
  picked: PickedTime;
  setPicked: (change: (picked: PickedTime) => PickedTime) => void;
  loading: boolean;
  onSend: () => void;
}

/** Proposes a date: for a test drive, or whatever else the chat arranges. */
export function TestDrive({ picked, setPicked, loading, onSend }: TestDriveProps) {
  const { date, time } = picked;
  const timeError = date && isPast(picked) ? 'Please Enter a Future Time' : '';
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
        loading={loading}
        disabled={loading || !date || !time || timeError !== ''}
        onPress={onSend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  fields: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
});
