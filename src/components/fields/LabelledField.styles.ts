import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
  label: { ...Fonts.sub2, paddingLeft: 0, marginBottom: 4, color: Colors.darkText },
  box: {
    minHeight: 46,
    marginVertical: 0,
    marginHorizontal: 0,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    boxShadow: 'none',
    elevation: 0,
  },
  invalid: { borderColor: Colors.red },
  text: { ...Fonts.h2, lineHeight: 20, marginLeft: 12 },
  message: { ...Fonts.fontRegular, ...Fonts.small, marginTop: 4, paddingHorizontal: 0, textAlign: 'left' },
});
