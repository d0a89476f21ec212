import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  text: { ...Fonts.fontRegular, ...Fonts.sub, flexShrink: 1, lineHeight: 22, color: Colors.darkText },
  amount: { flexShrink: 0, textAlign: 'right' },
  car: { color: Colors.gray, textDecorationLine: 'underline' },
  total: { ...Fonts.fontBold, ...Fonts.h2 },
  paid: { color: Colors.lightRed },
  divider: { height: 1, backgroundColor: Colors.borderColor },
});
