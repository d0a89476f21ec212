import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.black },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tick: { margin: -10 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_opacity,
  },
  texts: { flex: 1 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h2, lineHeight: 22, color: Colors.darkText },
  detail: { ...Fonts.fontRegular, ...Fonts.sub2, lineHeight: 20, color: Colors.lightText },
});
