/*
 * Draws a bar that opens the filter screen and shows the current filter beside it. Whether
 * `onSort` is given decides the layout: with it, the filter button has a word and a smaller icon,
 * and a sort button ends the row; without it, the larger icon stands alone. The row holds no state
 * and leaves the sorting to its caller.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { FilterLabel } from '@/shell/FilterLabel';
import { navigate } from '@/shell/navigation';
import { Colors, Fonts } from '@/theme';

/** The way to the filter, what it is set to, and the sort button where the screen has a sort menu. */
export const FilterRow = ({ onSort }: { onSort?: () => void }) => (
  <View style={styles.row}>
    <Pressable role="button" aria-label="Filters" style={styles.filters} onPress={() => navigate('Filter')}>
      {onSort && <Text style={styles.text}>Filters</Text>}
      <Ionicons name="options-outline" size={onSort ? 20 : 28} color={Colors.labelColor} />
    </Pressable>
    <View style={styles.divider} />
    <View style={styles.chips}>
      <FilterLabel />
    </View>
    {onSort && (
      <Pressable role="button" aria-label="Sort" style={styles.sort} onPress={onSort}>
        <Ionicons name="swap-vertical" size={22} color={Colors.labelColor} />
      </Pressable>
    )}
  </View>
);

/**
 * The buttons are at least 44 high, within a row of at least 52. `chips` stretches, so without a
 * sort button it reaches the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, backgroundColor: Colors.white },
  filters: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 10 },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.labelColor },
  divider: { width: 1, height: 26, backgroundColor: Colors.borderColor },
  chips: { flex: 1 },
  sort: { width: 48, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
