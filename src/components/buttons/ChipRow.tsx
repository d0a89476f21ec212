import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, ScrollView, Text } from 'react-native';

import { Colors } from '@/theme';

import { styles } from './ChipRow.styles';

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
