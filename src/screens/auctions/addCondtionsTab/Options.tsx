import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { CertificationQuestion } from '@/api/records';
import { onKeys } from '@/platform/keys';
import { Colors, Fonts } from '@/theme';

interface OptionsProps {
  /** The question that they answer, for screen readers. */
  label?: string;
  options: CertificationQuestion['options'];
  /** Large cells, two in a row. */
  grid?: boolean;
  onPress: (name: string) => void;
}

/** Answers that a second press takes back. */
export const Options = ({ label, options, grid, onPress }: OptionsProps) => (
  <View role="group" aria-label={label} style={[styles.options, grid && styles.grid]}>
    {options.map(({ name, selected = false }) => (
      <Pressable
        key={name}
        role="checkbox"
        aria-checked={selected}
        style={[
          styles.option,
          selected && styles.chosen,
          grid && styles.cell,
          grid && selected && styles.chosenCell,
        ]}
        onPress={() => onPress(name)}
        {...onKeys({ ' ': () => onPress(name) })}
      >
        <Text style={[styles.text, selected && !grid && styles.chosenText]}>{name}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: 6 },
  option: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 40,
    padding: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightBackground,
  },
  chosen: { backgroundColor: Colors.labelColor },
  text: { ...Fonts.fontMedium, ...Fonts.small, textAlign: 'center', color: Colors.black },
  chosenText: { color: Colors.lightBackground },
  grid: { flexWrap: 'wrap', gap: 8 },
  cell: {
    flexBasis: '46%',
    minHeight: 68,
    borderWidth: 2,
    borderColor: '#E9E9E9',
    backgroundColor: '#E9E9E9',
  },
  chosenCell: { borderColor: Colors.labelColor, backgroundColor: '#EBEAFA' },
});
