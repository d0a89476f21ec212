import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

interface CollapsibleProps {
  title: string;
  startsOpen?: boolean;
  /** Shows under the title, open or closed. */
  summary?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A title that a press opens and closes what stands below it. */
export function Collapsible({ title, startsOpen = false, summary, style, children }: CollapsibleProps) {
  const [open, setOpen] = useState(startsOpen);
  return (
    <View style={style}>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={open}
        style={styles.header}
        onPress={() => setOpen(!open)}
      >
        <Text style={styles.title}>{title}</Text>
        <Ionicons name={open ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.darkGrey} />
      </Pressable>
      {summary}
      {open && children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
  },
  title: { ...Fonts.fontBold, ...Fonts.sub, flexShrink: 1, color: Colors.labelColor },
});
