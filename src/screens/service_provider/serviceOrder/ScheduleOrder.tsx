import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { FormDialog } from '@/components/overlays/FormDialog';
import { timeMessage } from '@/kits/orders/messages';
import { Colors, Texts } from '@/theme';
import type { PickedTime } from '@/utils/pickedTime';

interface ScheduleOrderProps {
  /** The other side's proposal. */
  first: PickedTime;
  loading: boolean;
  onSave: (picked: Required<PickedTime>) => void;
  onClose: () => void;
}

const MISSING = 'Required Field';

/** Asks for the day and the time of a service. */
export function ScheduleOrder({ first, loading, onSave, onClose }: ScheduleOrderProps) {
  const [picked, setPicked] = useState(first);
  const [errors, setErrors] = useState({ date: '', time: '' });
  const { date, time } = picked;

  /** Either of them can make the other one past. */
  const pick = (part: PickedTime) => {
    setPicked({ ...picked, ...part });
    setErrors({ date: part.date ? '' : errors.date, time: part.time || time ? '' : errors.time });
  };
  const save = () => {
    if (!date || !time) return setErrors({ date: date ? '' : MISSING, time: time ? '' : MISSING });
    const past = timeMessage(picked);
    if (past) return setErrors({ date: '', time: past });
    onSave({ date, time });
  };

  return (
    <FormDialog
      title="Confirm Date & Time"
      action="Save"
      busy={loading}
      staysWhileBusy
      onSubmit={save}
      onCancel={onClose}
    >
      <Text style={styles.text}>
        Seller has requested this services before sale happens. If you can schedule your changes of car being
        sold can be great.
      </Text>
      <View style={styles.fields}>
        <DateField
          label="Date"
          placeholder="11/03/2022"
          style={styles.field}
          minimum={new Date()}
          value={date}
          error={errors.date}
          onChange={(day) => pick({ date: day })}
        />
        <TimeField
          label="Time"
          placeholder="18:00"
          style={styles.field}
          value={time}
          error={errors.time}
          onChange={(clock) => pick({ time: clock })}
        />
      </View>
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  text: { ...Texts.text, color: Colors.lightText },
  // One below the other where the two wouldn't fit.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  field: { minWidth: 126 },
});
