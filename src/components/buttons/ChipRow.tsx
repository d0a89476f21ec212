import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

export interface Chip {
  text: string;
  onPress: () => void;
  /** Carries no close mark: it opens something instead of clearing itself. */
  stays?: boolean;
}

interface ChipRowProps {
  chips: Chip[];
  /** All of them are on view, in as many rows as they need. */
  wraps?: boolean;
}

export function ChipRow({ chips, wraps = false }: ChipRowProps) {
  const drawn = chips.map(({ text, onPress, stays }) => (
    <Pressable key={text} role="button" style={styles.chip} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
      {!stays && <Ionicons name="close" size={16} color={Colors.labelColor} />}
    </Pressable>
  ));
  if (wraps) return <View style={[styles.chips, styles.rows]}>{drawn}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      keyboardShouldPersistTaps="handled"
    >
      {drawn}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  chips: { gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  text: { ...Fonts.fontMedium, ...Fonts.small, color: Colors.labelColor },
});
