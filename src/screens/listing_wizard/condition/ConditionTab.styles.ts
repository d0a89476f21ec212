import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { padding: 16 },
  hint: { ...Texts.text, color: Colors.lightText },
  question: { gap: 10, marginTop: 20 },
  text: { ...Texts.row, ...Fonts.fontBold, color: Colors.labelColor },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    minHeight: 46,
    padding: 10,
    borderWidth: 2,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenTile: { borderColor: Colors.labelColor, backgroundColor: Colors.lightBackground },
  tileText: { ...Fonts.fontMedium, ...Fonts.sub2, textAlign: 'center', color: Colors.darkText },
});
