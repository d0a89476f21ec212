import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  box: { gap: 8, maxWidth: 340, padding: 20, paddingBottom: 12 },
  message: { ...Fonts.fontRegular, ...Fonts.sub, lineHeight: 22, color: Colors.lightText },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: {
    minHeight: 44,
    minWidth: 64,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 12,
  },
  buttonText: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.blue },
});
