import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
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
