/*
 * Styles shared by the sections of the order screen: text, lines with a label and an amount, and
 * blocks with a coloured band.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

/**
 * Later properties override the spread theme styles. The label may shrink, so a long one wraps
 * instead of pushing the amount out of its line.
 */
export const styles = StyleSheet.create({
  card: { gap: 12 },
  text: { ...Texts.text, color: Colors.darkText },
  strong: { ...Fonts.fontSemiBold },

  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
  link: {
    ...Texts.text,
    ...Fonts.fontMedium,
    color: Colors.blue,
    textDecorationLine: 'underline',
  },
  income: { ...Fonts.fontMedium, color: Colors.green },
  expense: { ...Fonts.fontMedium, color: Colors.lightRed },
  divider: { height: 1, backgroundColor: Colors.borderColor },

  lines: { gap: 4 },
  block: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.lightBackground },
  band: {
    ...Texts.text,
    ...Fonts.fontSemiBold,
    padding: 8,
    color: Colors.white,
    backgroundColor: Colors.primary_Color,
  },
  blockBody: { gap: 2, padding: 8 },
});
