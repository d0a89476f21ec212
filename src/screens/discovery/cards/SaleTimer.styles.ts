import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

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
    ...Fonts.fontSemiBold,
    fontSize: 11,
    lineHeight: 16,
    color: Colors.white,
    // Digits of one width keep the text from trembling.
    fontVariant: ['tabular-nums'],
  },
});
