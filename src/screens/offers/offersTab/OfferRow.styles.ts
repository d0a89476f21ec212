import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  locked: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.orange },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  label: {
    ...Fonts.fontSemiBold,
    fontSize: 12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
  },
  good: { backgroundColor: Colors.green },
  bad: { backgroundColor: Colors.lightRed },
  amount: { ...Fonts.fontBold, ...Fonts.sub, color: Colors.darkText },
  small: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
  icons: { flexDirection: 'row', marginRight: -11, marginVertical: -4 },
  icon: { padding: 11 },
});
