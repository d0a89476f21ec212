import { StyleSheet, Text, View } from 'react-native';

import { DateField, TimeField } from '@/components/fields/DateTimeFields';
import { FieldError } from '@/components/fields/Field';
import { Colors, Texts } from '@/theme';

import { warnings, type Draft } from './draft';

interface TimeStepProps {
  draft: Draft;
  change: (changed: Partial<Draft>) => void;
  message: string;
}

export const TimeStep = ({ draft, change, message }: TimeStepProps) => (
  <View style={styles.step}>
    <Text style={styles.label}>Select Date & Time</Text>
    <View style={styles.fields}>
      <DateField
        label="Date"
        value={draft.date}
        placeholder="dd/mm/yy"
        minimum={new Date()}
        error={warnings(draft).date}
        dismissal="keepsNow"
        onChange={(date) => change({ date })}
      />
      <TimeField
        label="Time"
        value={draft.time}
        error={warnings(draft).time}
        dismissal="keepsNow"
        onChange={(time) => change({ time })}
      />
    </View>
    <FieldError text={message} />
  </View>
);

const styles = StyleSheet.create({
  step: { gap: 12 },
  label: { ...Texts.heading, color: Colors.labelColor },
  fields: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
});
