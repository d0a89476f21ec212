/*
 * Lays out choices as wrapping cells with a gap of 8. The chosen look holds only a border colour
 * and a background, so it has to follow the body style in a style array to override it.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { ...Fonts.fontRegular, fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.darkText },

  body: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightGray2,
    backgroundColor: Colors.lightBackground,
  },
  chosenBody: { borderColor: Colors.black, backgroundColor: Colors.white },

  colour: { alignItems: 'center', gap: 2 },
  ring: { position: 'absolute', width: 12, height: 12, borderRadius: 6, borderWidth: 2 },

  fuel: { width: '48%', paddingHorizontal: 0 },
});
