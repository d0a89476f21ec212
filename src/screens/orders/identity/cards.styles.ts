/*
 * Styles of a bordered card; "current" changes only the border's colour, so it must follow "card"
 * in a style array.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  current: { borderColor: Colors.labelColor },
});
