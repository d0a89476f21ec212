import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightBackground,
    backgroundColor: Colors.white,
  },
  main: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 12, paddingLeft: 16 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkPurple,
  },
  initials: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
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
  aside: { alignItems: 'flex-end', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  today: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.green },
  icons: { flexDirection: 'row', gap: 16 },
});
