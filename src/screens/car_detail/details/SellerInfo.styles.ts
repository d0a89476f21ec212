import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  title: { ...Fonts.fontBold, ...Fonts.h3, lineHeight: 26, color: Colors.labelColor },
  card: { gap: 10, padding: 16, borderRadius: 12, backgroundColor: Colors.white, ...Shadows.card },
  seller: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h2, lineHeight: 23, color: Colors.darkText },
  check: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 18, height: 18 },

  about: { ...Fonts.fontBold, ...Fonts.small, lineHeight: 20, color: Colors.darkText },
  text: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 20, color: Colors.lightText },
  more: { alignSelf: 'flex-end' },
  moreText: { ...Fonts.fontBold, ...Fonts.small, lineHeight: 20, color: Colors.labelColor },
});
