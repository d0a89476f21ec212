import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: Colors.lightBackground },
  top: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, flexShrink: 1, lineHeight: 22, color: Colors.darkText },
  note: { ...Fonts.fontRegular, fontSize: 12, flex: 1, color: Colors.lightText },
  button: { width: 'auto', height: 40, borderRadius: 8 },
  buttonText: { ...Fonts.sub2, paddingHorizontal: 4 },
});
