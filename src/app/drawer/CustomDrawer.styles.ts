import { StyleSheet } from 'react-native';

import { Colors, Fonts, GlobalStyle } from '@/theme';

export const styles = StyleSheet.create({
  panel: { flex: 1 },
  header: { paddingHorizontal: 20, paddingBottom: 16 },
  tagline: { ...Fonts.fontMedium, fontSize: 11, letterSpacing: 0.6, color: Colors.gray, marginTop: 6 },
  items: { flex: 1 },
  item: { ...GlobalStyle.row, paddingHorizontal: 20, paddingVertical: 12 },
  pressed: { backgroundColor: Colors.primary_opacity },
  itemText: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.labelColor },
  nested: { paddingLeft: 16, backgroundColor: Colors.lightBackground },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
  },
  round: { alignItems: 'center', gap: 4 },
  circle: {
    width: 46,
    height: 46,
    borderRadius: 23,
    backgroundColor: Colors.primary_Color,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.labelColor },
});
