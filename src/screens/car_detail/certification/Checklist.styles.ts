import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  texts: { flex: 1 },
  keyword: { ...Fonts.fontBold, ...Fonts.small, lineHeight: 19, color: Colors.darkText },
  text: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 19, color: Colors.gray },
  answer: { ...Texts.label, maxWidth: '50%', textAlign: 'right', color: Colors.green },
  thumbnail: { width: 40, height: 40, aspectRatio: 'auto', borderRadius: 6 },
});
