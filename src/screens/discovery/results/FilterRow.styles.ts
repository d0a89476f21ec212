/*
 * Styles for a white row with a filter button, a thin divider, a stretch of chips and a sort
 * button.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

/**
 * `chips` takes the width the others leave, which pushes `sort` to the far edge.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, backgroundColor: Colors.white },
  filters: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 10 },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.labelColor },
  divider: { width: 1, height: 26, backgroundColor: Colors.borderColor },
  chips: { flex: 1 },
  sort: { width: 48, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
