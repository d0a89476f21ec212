import type { TextStyle } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

/**
 * The texts of every card, from large to small. Their lines have a height of their own: phones give the font, which
 * holds Indian scripts too, taller ones than browsers do.
 */
export const cardTexts = {
  title: { ...Texts.text, ...Fonts.fontSemiBold, color: Colors.darkText },
  fact: { ...Texts.fine, color: Colors.lightText },
  note: { ...Texts.tiny, ...Fonts.fontMedium, color: Colors.lightText },
} satisfies Record<string, TextStyle>;
