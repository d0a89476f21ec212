import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  contents: { padding: 20, paddingTop: 8, gap: 14 },
  result: {
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: Colors.homeBackground,
  },
  resultLabel: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.lightText },
  instalment: { ...Fonts.fontSemiBold, ...Fonts.large, color: Colors.labelColor },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 4 },
  linkText: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.blue },
});
