import { StyleSheet, Text, View } from 'react-native';

import { Colors, Shadows, Texts } from '@/theme';

const labels = ['0-30 days', '31-60 days', '61-90 days', '90 above'];
const HEIGHT = 256;

interface BarChartBoxProps {
  /** One for each span of days. */
  values: number[];
}

/** How long the cars have been for sale. */
export function BarChartBox({ values }: BarChartBoxProps) {
  const numbers = values.slice(0, labels.length);
  const top = Math.max(100, ...numbers);
  const steps = [1, 0.75, 0.5, 0.25, 0].map((share) => Math.round(top * share));
  return (
    <View style={styles.box}>
      <View aria-hidden style={styles.axis}>
        {steps.map((step) => (
          <Text key={step} style={styles.step}>
            {step}
          </Text>
        ))}
      </View>
      <View style={styles.bars}>
        {numbers.map((number, index) => (
          <View
            key={labels[index]}
            accessible
            role="img"
            aria-label={`${labels[index]}: ${number}`}
            style={styles.column}
          >
            <View style={styles.room}>
              <View style={[styles.bar, { height: `${(100 * number) / top}%` }]} />
            </View>
            <Text style={styles.label}>{labels[index]}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const LABEL_HEIGHT = 36;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: HEIGHT,
    gap: 8,
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  axis: { justifyContent: 'space-between', paddingBottom: LABEL_HEIGHT - 8 },
  step: { ...Texts.fine, textAlign: 'right', color: Colors.lightText },
  bars: { flex: 1, flexDirection: 'row', paddingTop: 8 },
  column: { flex: 1, alignItems: 'center' },
  room: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray,
  },
  /** Its top edge shows where there's nothing to count, too. */
  bar: { width: 30, borderTopWidth: 3, borderTopColor: Colors.black, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  label: {
    ...Texts.fine,
    height: LABEL_HEIGHT - 8,
    marginTop: 8,
    textAlign: 'center',
    color: Colors.darkText,
  },
});
