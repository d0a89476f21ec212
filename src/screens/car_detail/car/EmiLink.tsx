import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts } from '@/theme';
import { formatCurrency } from '@/utils/format';
import { emi } from '@/utils/prices';

/** What a loan over the whole price costs a month, at 12 % over six years. It leads to the calculator. */
export function EmiLink({ price, onPress }: { price: number; onPress: () => void }) {
  const text = price ? `${formatCurrency(Math.round(emi(price, 12, 72)))}/mo` : 'EMI';
  return (
    <Pressable
      role="button"
      aria-label={`${text}, loan calculator`}
      hitSlop={8}
      style={styles.row}
      onPress={onPress}
    >
      <Ionicons name="calculator-outline" size={18} color={Colors.labelColor} />
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.labelColor, textDecorationLine: 'underline' },
});
