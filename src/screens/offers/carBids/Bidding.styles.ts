import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { margin: 12, paddingBottom: END_SPACE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  chip: {
    ...Fonts.fontSemiBold,
    fontSize: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 6,
    overflow: 'hidden',
    color: Colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.lightBackground,
    backgroundColor: Colors.white,
  },
  who: { flex: 1 },
  name: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.darkText },
  date: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
  amount: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.darkText },
  bold: Fonts.fontBold,
  bar: { gap: 10, padding: 16, backgroundColor: Colors.white, ...Shadows.floating },
  help: { ...Fonts.fontRegular, ...Fonts.small, textAlign: 'center', color: Colors.lightText },
  number: { color: Colors.blue, textDecorationLine: 'underline' },
  twoLines: { ...Fonts.small, lineHeight: 17 },
  rejected: { ...Fonts.fontMedium, ...Fonts.sub2, textAlign: 'center', color: Colors.red },
});
