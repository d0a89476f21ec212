import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';

interface FactProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  /** The icon's. */
  color?: string;
  /** Makes room for its neighbour by taking several lines. */
  long?: boolean;
  children?: ReactNode;
}

/** An icon and what it stands for, in the head of a listing's page. */
export const Fact = ({ icon, color = Colors.lightText, long, children }: FactProps) => (
  <View style={[styles.fact, long && styles.long]}>
    <Ionicons name={icon} size={18} color={color} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  long: { flexShrink: 1 },
  text: { ...Texts.text, flexShrink: 1, color: Colors.lightText },
});
