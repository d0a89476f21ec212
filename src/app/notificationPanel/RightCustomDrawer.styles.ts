import { StyleSheet } from 'react-native';

import { Colors, Fonts, GlobalStyle } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(51, 51, 51, 0.3)', zIndex: 900 },
  panel: { position: 'absolute', right: 0, width: '75%', height: '100%', backgroundColor: Colors.white },
  header: { ...GlobalStyle.row, padding: 16 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  row: { ...GlobalStyle.row, paddingHorizontal: 16, paddingBottom: 10, minHeight: 30 },
  link: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.skyBlue, textDecorationLine: 'underline' },
  linkDisabled: { color: Colors.darkGrey },
  list: { paddingHorizontal: 12, gap: 8 },
  foot: { height: 24 },
  empty: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.gray, textAlign: 'center', marginTop: 80 },

  card: { borderRadius: 8, padding: 12, backgroundColor: '#F2F2F2' },
  unread: { backgroundColor: '#DCDAF2' },
  cardTitle: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.black },
  cardText: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.iconColor, marginTop: 2 },
  cardFoot: { ...GlobalStyle.row, marginTop: 8, minHeight: 24 },
  age: { ...Fonts.fontRegular, fontSize: 12, color: Colors.gray },
  mark: { ...Fonts.fontMedium, fontSize: 12, color: Colors.labelColor },
});
