/*
 * Draws a pressable row of an icon, a title and a chevron, and calls `open` on a press. The row
 * dims while it is held down.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export interface Link {
  title: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  open: () => void;
}

interface LinkRowProps extends Link {
  /**
   * Colours both the icon and the title; the chevron stays grey. Without it the two differ: the
   * icon takes the primary colour and the title the dark text colour.
   */
  color?: string;
}

/** A row that leads to another screen. */
export const LinkRow = ({ title, icon, open, color }: LinkRowProps) => (
  <Pressable
    role="button"
    aria-label={title}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={open}
  >
    <Ionicons name={icon} size={22} color={color ?? Colors.primary_Color} />
    <Text style={[styles.title, color !== undefined && { color }]}>{title}</Text>
    <Ionicons name="chevron-forward" size={18} color={Colors.darkGrey} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  title: { ...Texts.row, ...Fonts.fontMedium, flex: 1, color: Colors.darkText },
});
