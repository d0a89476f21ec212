import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { inertWhile } from '@/platform/inert';

interface LockedProps {
  when: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps what was entered as it is while it's being sent: a change would seem to count, and doesn't. */
export const Locked = ({ when, style, children }: LockedProps) => (
  <View ref={inertWhile(when)} style={[style, when && styles.locked]}>
    {children}
  </View>
);

const styles = StyleSheet.create({ locked: { pointerEvents: 'none' } });
