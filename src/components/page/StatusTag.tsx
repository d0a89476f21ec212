import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

interface StatusTagProps {
  text: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A coloured tag that tells how a check or a payment method stands. */
export const StatusTag = ({ text, icon, color = Colors.green, style }: StatusTagProps) => (
  <View style={[styles.tag, { backgroundColor: color }, style]}>
    {icon && <Ionicons name={icon} size={16} color={Colors.white} />}
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  text: { ...Texts.text, ...Fonts.fontBold, color: Colors.white },
});
