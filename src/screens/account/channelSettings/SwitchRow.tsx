import { Pressable, StyleSheet, Text, View } from 'react-native';

import { onKeys } from '@/platform/keys';
import { Colors, Fonts, Texts } from '@/theme';

interface SwitchRowProps {
  label: string;
  on: boolean;
  onToggle: () => void;
}

/** The whole row is the control; the switch in it shows how things stand. */
export const SwitchRow = ({ label, on, onToggle }: SwitchRowProps) => (
  <Pressable
    role="switch"
    aria-checked={on}
    aria-label={label}
    style={styles.row}
    onPress={onToggle}
    {...onKeys({ ' ': onToggle })}
  >
    <Text style={styles.label}>{label}</Text>
    <View style={[styles.track, on && styles.on]}>
      <View style={styles.thumb} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 8 },
  label: { ...Texts.row, ...Fonts.fontMedium, flex: 1, color: Colors.darkText },
  track: { width: 44, height: 26, borderRadius: 13, padding: 3, backgroundColor: '#767577' },
  on: { alignItems: 'flex-end', backgroundColor: Colors.primary_Color },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: Colors.white },
});
