import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.lightText },
  value: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  // The thumb's half reaches over either end.
  slider: { height: 44, marginHorizontal: 10, justifyContent: 'center' },
});
