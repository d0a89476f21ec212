import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  breakup: { gap: 10 },
  back: {
    position: 'absolute',
    zIndex: 1,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightBackground,
  },
  ring: { width: 230, height: 230, alignSelf: 'center', marginBottom: 8 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.lightText },
  total: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  dot: { width: 12, height: 12, borderRadius: 6, marginHorizontal: 4 },
  rowLabel: { flex: 1 },
  amount: { ...Fonts.fontSemiBold, ...Fonts.sub, color: Colors.labelColor },
  totalRow: {
    paddingVertical: 11,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
  },
});
