import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  station: { flexDirection: 'row', gap: 12 },
  way: { width: 22, alignItems: 'center' },
  line: { flex: 1, width: 3, backgroundColor: Colors.lightGray },
  passedLine: { backgroundColor: Colors.primary_Color },
  picture: { width: 44, height: 44, borderRadius: 22, backgroundColor: Colors.lightBackground },
  texts: { flex: 1, gap: 2 },
  aboveLine: { paddingBottom: 20 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub, lineHeight: 22, color: Colors.darkText },
  text: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 20, color: Colors.lightText },
  state: { color: Colors.blue, textDecorationLine: 'underline' },
});
