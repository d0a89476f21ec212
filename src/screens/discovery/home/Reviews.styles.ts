import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  section: { paddingHorizontal: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, flex: 1, color: Colors.labelColor },
  arrow: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.borderColor,
  },
  pressed: { backgroundColor: Colors.lightPurple },
  card: { flex: 1, borderRadius: 12, padding: 18 },
  customer: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  car: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.darkLabel, marginBottom: 8 },
  text: {
    ...Texts.text,
    minHeight: 5 * 22, // so that all cards are equally high
    fontStyle: 'italic',
    color: Colors.darkText,
  },
});
