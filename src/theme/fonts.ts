import type { TextStyle } from 'react-native';

const styles = <Name extends string>(table: Record<Name, TextStyle>) => table;

/** Size steps and families. A text merges one of each; a later record wins. */
export const Fonts = styles({
  h1: { fontSize: 36, lineHeight: 36 },
  h2: { fontSize: 16 },
  h3: { fontSize: 18 },
  h4: { fontSize: 40, lineHeight: 41 },
  h5: { fontSize: 30, lineHeight: 31 },
  h6: { fontSize: 28, lineHeight: 29 },
  large: { fontSize: 23 },
  medium: { fontSize: 21 },
  iconFont: { fontSize: 26 },
  sub: { fontSize: 15 },
  sub2: { fontSize: 14 },
  small: { fontSize: 13 },
  fontRegular: { fontFamily: 'Poppins-Regular' },
  fontMedium: { fontFamily: 'Poppins-Medium' },
  fontBold: { fontFamily: 'Poppins-Bold' },
  fontSemiBold: { fontFamily: 'Poppins-SemiBold' },
  fontLight: { fontFamily: 'Poppins-Light' },
  fontWarning: { color: 'red', fontSize: 16, marginRight: 8, fontFamily: 'Poppins-Medium' },
});

/**
 * Every text takes one of these: family, size and the room of a line. Another family comes after it; what stands in a
 * tight place sets its own `lineHeight`.
 */
export const Texts = styles({
  headline: { ...Fonts.fontSemiBold, fontSize: 20, lineHeight: 28 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, lineHeight: 26 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, lineHeight: 24 },
  row: { ...Fonts.fontRegular, ...Fonts.sub, lineHeight: 22 },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, lineHeight: 21 },
  note: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 20 },
  label: { ...Fonts.fontSemiBold, ...Fonts.small, lineHeight: 19 },
  caption: { ...Fonts.fontRegular, fontSize: 12, lineHeight: 17 },
  fine: { ...Fonts.fontRegular, fontSize: 11, lineHeight: 16 },
  tiny: { ...Fonts.fontRegular, fontSize: 10, lineHeight: 15 },
});
