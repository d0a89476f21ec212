import { StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

interface StepMarksProps {
  /** What each step is about, for screen readers. */
  steps: readonly string[];
  current: number;
}

/** Numbers in a row, the current one filled. They only tell how far it is. */
export const StepMarks = ({ steps, current }: StepMarksProps) => (
  <View role="list" style={styles.row}>
    {steps.map((step, index) => (
      <View
        key={step}
        role="listitem"
        aria-label={`${index + 1}: ${step}`}
        aria-current={index === current ? 'step' : undefined}
        style={[styles.mark, index === current && styles.current]}
      >
        <Text style={[styles.number, index === current && styles.currentNumber]}>{index + 1}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 12 },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.grey_light,
    borderRadius: 20,
  },
  current: { borderColor: Colors.orange, backgroundColor: Colors.orange },
  number: { ...Fonts.fontSemiBold, ...Fonts.sub, color: Colors.darkText },
  currentNumber: { color: Colors.white },
});
