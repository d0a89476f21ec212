import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  barcode: { position: 'absolute', borderWidth: 2, borderColor: Colors.red, pointerEvents: 'none' },
  barcodeText: {
    ...Fonts.fontMedium,
    ...Fonts.small,
    color: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.dialog,
  },
  picture: { width: 90, height: 90, borderRadius: 45 },
  cardTexts: { flex: 1, gap: 10 },
  cardText: { ...Texts.row, ...Fonts.fontSemiBold, marginRight: 24, color: Colors.darkText },
  close: { position: 'absolute', top: 10, right: 10 },
});
