import { StyleSheet } from 'react-native';

import { Colors, Fonts, GlobalStyle } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(51, 51, 51, 0.3)' },
  panel: { position: 'absolute', right: 0, width: '75%', height: '100%', backgroundColor: Colors.white },
  header: { ...GlobalStyle.row, padding: 16 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  markAll: { alignSelf: 'flex-end', justifyContent: 'center', paddingHorizontal: 16, minHeight: 40 },
  link: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.skyBlue, textDecorationLine: 'underline' },
  linkDisabled: { color: Colors.darkGrey },
  list: { paddingHorizontal: 12, gap: 8 },
  foot: { height: 24 },
  renewing: { height: 25 },

  card: { borderRadius: 8, backgroundColor: '#F2F2F2' },
  contents: { padding: 12 },
  unread: { backgroundColor: '#DCDAF2' },
  cardTitle: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.black },
  cardText: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.iconColor, marginTop: 2 },
  age: { ...Fonts.fontRegular, fontSize: 12, color: Colors.gray, marginTop: 12 },
  markPlace: { position: 'absolute', right: 0, bottom: 0, width: 110, height: 40 },
  markButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { ...Fonts.fontMedium, fontSize: 12, color: Colors.labelColor },
});
