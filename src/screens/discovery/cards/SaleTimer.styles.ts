/*
 * Styles the countdown box and its text, which starts from the fact text of the cards and then
 * overrides its font and colour, so the spreads must keep their order.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { cardTexts } from './cardTexts';

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 20,
    minWidth: 60,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
  },
  text: {
    ...cardTexts.fact,
    ...Fonts.fontSemiBold,
    color: Colors.white,
    // Digits of one width keep the text from trembling.
    fontVariant: ['tabular-nums'],
  },
});
