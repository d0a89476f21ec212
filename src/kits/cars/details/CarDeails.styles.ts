import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { gap: 12 },
  band: { alignItems: 'center', backgroundColor: Colors.white },
  logo: { width: 100, height: 120, aspectRatio: 'auto', backgroundColor: Colors.white },

  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: Colors.white },
  cell: {
    width: '50%',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightBackground,
  },
  pictureBox: { height: 84, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 70, height: 70 },
  body: { width: 120, height: 70 },
  label: {
    ...Texts.note,
    ...Fonts.fontMedium,
    color: Colors.lightText,
    textAlign: 'center',
  },
  value: { ...Texts.text, ...Fonts.fontBold, color: Colors.darkText, textAlign: 'center' },

  number: { alignItems: 'center', gap: 6, padding: 14, backgroundColor: Colors.white },
  numberPicture: { width: 60, height: 60 },
});
