import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  content: { gap: 14 },
  logo: { width: 90, height: 60, alignSelf: 'center' },
  title: {
    ...Texts.title,
    marginHorizontal: 24,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  thing: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  thingText: { ...Texts.row, ...Fonts.fontMedium, flex: 1, color: Colors.darkText },
  box: { paddingHorizontal: 0 },
  boxText: { flex: 1 },
  note: { ...Texts.note, color: Colors.lightText },
  close: { position: 'absolute', top: 12, right: 12 },
});
