import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { SellerOffer } from '@/api/records';
import { Colors, Fonts } from '@/theme';
import { initials, personName } from '@/utils/names';

interface ThreadRowProps {
  /** Whoever has written. */
  person: Pick<SellerOffer, 'firstName' | 'lastName'>;
  onOpen: () => void;
  /** Stands at the right, with presses of its own. */
  aside?: ReactNode;
  /** What there is to tell of the talk. */
  children?: ReactNode;
}

/** One buyer's talk, in the list of those about one listing. */
export const ThreadRow = ({ person, onOpen, aside, children }: ThreadRowProps) => (
  <View style={styles.row}>
    <Pressable role="button" style={styles.main} onPress={onOpen}>
      <View aria-hidden style={styles.circle}>
        <Text style={styles.initials}>{initials(person)}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{personName(person)}</Text>
        {children}
      </View>
    </Pressable>
    <View style={styles.aside}>
      <View style={styles.today}>
        <View style={styles.dot} />
        <Text style={styles.small}>Today</Text>
      </View>
      {aside}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightBackground,
    backgroundColor: Colors.white,
  },
  main: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 12, paddingLeft: 16 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkPurple,
  },
  initials: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  aside: { alignItems: 'flex-end', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  today: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.green },
  small: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
});
