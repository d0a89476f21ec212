/*
 * Draws a cross that calls `onPress`; placing it is left to the caller's `style`. The `hitSlop`
 * adds 12 on each side, so the default 20 takes touches over 44.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

interface CloseMarkProps {
  size?: number;
  color?: string;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** The cross in the corner of a dialog. */
export function CloseMark({ size = 20, color = Colors.black, ...pressable }: CloseMarkProps) {
  return (
    <Pressable role="button" aria-label="Close" hitSlop={12} {...pressable}>
      <Ionicons name="close" size={size} color={color} />
    </Pressable>
  );
}
