import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

interface StepRowProps {
  title: string;
  busy?: boolean;
  onPress: () => void;
}

/** A step that the order waits for; a press begins it. */
export const StepRow = ({ title, busy = false, onPress }: StepRowProps) => (
  <Pressable
    role="button"
    aria-label={title}
    aria-busy={busy}
    disabled={busy}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={styles.title}>{title}</Text>
    {busy ? (
      <ActivityIndicator color={Colors.primary_Color} />
    ) : (
      <Text style={styles.required}>Required</Text>
    )}
    <Ionicons name="chevron-forward" size={18} color={Colors.darkGrey} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  title: { ...Texts.row, ...Fonts.fontMedium, flex: 1, color: Colors.darkText },
  required: {
    ...Texts.caption,
    ...Fonts.fontMedium,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.primary_Color,
  },
});
