import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  // Beside the name: on a narrow phone the tag below needs the row's whole width.
  edit: { alignSelf: 'flex-start', margin: -6, padding: 8 },
  amount: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  input: {
    minHeight: 46,
    marginVertical: 0,
    marginHorizontal: 0,
    paddingLeft: 12,
    boxShadow: 'none',
    elevation: 0,
  },
  text: { ...Fonts.h2, lineHeight: 20, marginLeft: 8 },
  rupee: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.lightText },
  message: { ...Fonts.fontRegular, ...Fonts.small, marginTop: 4, paddingHorizontal: 0, textAlign: 'left' },
  button: { height: 46, minWidth: 84 },
});
