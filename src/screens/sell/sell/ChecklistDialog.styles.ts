import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  content: { gap: 14 },
  logo: { width: 90, height: 60, alignSelf: 'center' },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    lineHeight: 26,
    marginHorizontal: 24,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  thing: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  thingText: { ...Fonts.fontMedium, ...Fonts.sub, flex: 1, lineHeight: 22, color: Colors.darkText },
  box: { paddingHorizontal: 0 },
  boxText: { flex: 1 },
  note: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 19, color: Colors.lightText },
  close: { position: 'absolute', top: 12, right: 12 },
});
