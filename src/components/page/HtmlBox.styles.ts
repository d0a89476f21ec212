import { StyleSheet, type TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  box: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, lineHeight: 21, color: Colors.darkText },
  grow: { flex: 1 },
  marker: { minWidth: 20 },
  bold: { ...Fonts.fontBold },
  italic: { fontStyle: 'italic' },
  link: { color: Colors.blue, textDecorationLine: 'underline' },
});

const heading = (fontSize: number): TextStyle => ({
  ...Fonts.fontBold,
  fontSize,
  lineHeight: Math.round(fontSize * 1.35),
});

/** From the first to the sixth level. */
export const headings = [22, 19, 17, 16, 15, 14].map(heading);
