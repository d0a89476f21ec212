import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme';

import { useFootBar } from './floating';

/** The next step, always in reach below a listing's page; what belongs to it stands underneath. */
export function ListingBar({ children }: PropsWithChildren) {
  const { style, onLayout } = useFootBar(12);
  return (
    <View style={[styles.bar, style]} onLayout={onLayout}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
});
