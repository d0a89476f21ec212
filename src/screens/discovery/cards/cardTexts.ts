import type { TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

/**
 * The texts of every card, from large to small. Their lines have a height of their own: phones give the font, which
 * holds Indian scripts too, taller ones than browsers do.
 */
export const cardTexts = {
  title: { ...Fonts.fontSemiBold, fontSize: 14, lineHeight: 20, color: Colors.darkText },
  fact: { ...Fonts.fontRegular, fontSize: 11, lineHeight: 16, color: Colors.lightText },
  note: { ...Fonts.fontMedium, fontSize: 10, lineHeight: 15, color: Colors.lightText },
} satisfies Record<string, TextStyle>;
