import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  price: { ...Fonts.fontBold, ...Fonts.h6, lineHeight: 38, textAlign: 'center', color: Colors.labelColor },
  period: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.lightText },

  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: '3%', rowGap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 86,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: Colors.lightBackground,
  },
  chipText: { ...Fonts.fontSemiBold, ...Fonts.small, flexShrink: 1 },

  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10 },
  totalText: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.lightText },
  grandTotal: { ...Fonts.fontBold, ...Fonts.h2, color: Colors.labelColor },
  divider: { height: 1, backgroundColor: Colors.lightGray },
});
