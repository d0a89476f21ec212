import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export type CardLayout = 'list' | 'grid';

interface ResultLineProps {
  /** Unknown until the answer is here. */
  count?: number;
  auctions: boolean;
  layout: CardLayout;
  onLayout: (layout: CardLayout) => void;
}

const layouts = [
  { layout: 'list', label: 'Large cards', icon: 'albums-outline' },
  { layout: 'grid', label: 'Small cards', icon: 'list' },
] as const;

/** How many cars there are, and how large their cards are drawn. */
export const ResultLine = ({ count, auctions, layout: chosen, onLayout }: ResultLineProps) => (
  <View style={styles.row}>
    <Text style={styles.count}>
      {count !== undefined &&
        `${count} Second Hand ${auctions ? 'Auction ' : ''}${count === 1 ? 'Vehicle' : 'Vehicles'}`}
    </Text>
    <View style={styles.toggle} role="radiogroup" aria-label="Card size">
      {layouts.map(({ layout, label, icon }) => (
        <Pressable
          key={layout}
          role="radio"
          aria-label={label}
          aria-checked={layout === chosen}
          hitSlop={6}
          style={[styles.layout, layout === chosen && styles.chosen]}
          onPress={() => onLayout(layout)}
        >
          <Ionicons name={icon} size={18} color={layout === chosen ? Colors.labelColor : Colors.gray} />
        </Pressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 8,
  },
  count: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.darkText },
  toggle: { flexDirection: 'row', padding: 3, borderRadius: 8, backgroundColor: Colors.lightGray },
  layout: { width: 38, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  chosen: { backgroundColor: Colors.white, ...Shadows.card },
});
