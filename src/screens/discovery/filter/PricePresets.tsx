import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { changeFilter } from '@/store/askForCars';
import type { Pair } from '@/store/carFilter';
import { Colors, Fonts } from '@/theme';

const presets: { name: string; pair: Pair }[] = [
  { name: 'Low', pair: [0, 800_000] },
  { name: 'Medium', pair: [800_000, 1_500_000] },
  { name: 'High', pair: [1_500_000, 9_999_999] },
];

/** One is active while the filter holds its very pair, not one that the slider happens to make alike. */
export const PricePresets = ({ price, full }: { price: Pair; full: Pair }) => (
  <View style={styles.row}>
    {presets.map(({ name, pair }) => {
      const isActive = price === pair;
      return (
        <Pressable
          key={name}
          role="button"
          aria-label={name}
          accessibilityState={{ selected: isActive }}
          style={styles.preset}
          onPress={() => changeFilter({ price: isActive ? full : pair })}
        >
          <Text style={styles.name}>{name}</Text>
          {isActive && <Ionicons name="close" size={14} color={Colors.labelColor} />}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  preset: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 40,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: Colors.lightBackground,
  },
  name: { ...Fonts.fontMedium, ...Fonts.small, color: Colors.labelColor },
});
