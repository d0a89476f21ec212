import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

interface PillProps {
  text: string;
  chosen: boolean;
  /** Fills it when chosen. */
  color?: string;
  /** Drawn in the colour of the text; else a check mark. */
  icon?: (color: string) => ReactNode;
  onPress: () => void;
}

/** One of the choices at the top of the filter. */
export function Pill({ text, chosen, color = Colors.primary_Color, icon, onPress }: PillProps) {
  const ink = chosen ? Colors.white : Colors.black;
  return (
    <Pressable
      role="checkbox"
      aria-checked={chosen}
      aria-label={text}
      style={[styles.pill, chosen && { backgroundColor: color, borderColor: color }]}
      onPress={onPress}
    >
      {icon ? icon(ink) : <Ionicons name="checkmark-circle-outline" size={18} color={ink} />}
      <Text style={[styles.text, { color: ink }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  text: { ...Texts.note, ...Fonts.fontMedium, flexShrink: 1 },
});
