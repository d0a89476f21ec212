import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { Colors, Fonts } from '@/theme';

export interface Chip {
  text: string;
  onPress: () => void;
  /** Carries no close mark: it opens something instead of clearing itself. */
  stays?: boolean;
}

export function ChipRow({ chips }: { chips: Chip[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      keyboardShouldPersistTaps="handled"
    >
      {chips.map(({ text, onPress, stays }) => (
        <Pressable key={text} role="button" style={styles.chip} onPress={onPress}>
          <Text style={styles.text}>{text}</Text>
          {!stays && <Ionicons name="close" size={16} color={Colors.labelColor} />}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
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
