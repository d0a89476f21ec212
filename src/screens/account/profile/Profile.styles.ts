import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  half: { flex: 1 },
  // On a phone the row breaks, or names would be cut off.
  place: { flex: 1, minWidth: 140 },
  zipCode: { flex: 1, minWidth: 100 },
  caption: { ...Texts.text, ...Fonts.fontMedium, marginTop: 16, color: Colors.labelColor },
  fixed: { color: Colors.gray },
  state: { minHeight: 60, marginTop: 12, backgroundColor: Colors.lightBackground },
  filled: { backgroundColor: '#DFDFDF' },
  buttons: { gap: 12 },
});
