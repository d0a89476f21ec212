import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';

interface TabHeadProps {
  title: string;
  /** Stands at the right. */
  children?: ReactNode;
}

/** The heading above one of the hub's lists. */
export const TabHead = ({ title, children }: TabHeadProps) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  title: { ...Texts.title, color: Colors.labelColor },
});
