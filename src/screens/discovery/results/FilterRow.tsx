import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { FilterLabel } from '@/shell/FilterLabel';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';

import { styles } from './FilterRow.styles';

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
