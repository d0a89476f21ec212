import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

import { styles } from './CardButton.styles';

interface CardButtonProps {
  label: string;
  busy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A small round button on a card. While busy it shows a spinner, and keeps taking presses that would open the card. */
export const CardButton = ({ label, busy = false, onPress, style, children }: CardButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-busy={busy}
    aria-disabled={busy}
    hitSlop={8}
    style={[styles.button, !busy && style]}
    onPress={() => !busy && onPress()}
  >
    {busy ? <ActivityIndicator size="small" color={Colors.primary} /> : children}
  </Pressable>
);
