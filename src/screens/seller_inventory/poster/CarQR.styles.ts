import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary_Color },
  poster: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.primary_Color },
  card: {
    width: '85%',
    height: '88%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  seller: { alignItems: 'center', gap: 6 },
  sellerPicture: { width: 140, height: 80 },
  sellerName: { ...Fonts.fontBold, ...Fonts.h2, textAlign: 'center', color: Colors.labelColor },
  car: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: { width: 80, height: 60, aspectRatio: 'auto', borderRadius: 8 },
  facts: { flexShrink: 1 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  price: { ...Fonts.fontBold, ...Fonts.sub, color: Colors.labelColor },
  vin: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
  logo: { width: 200, maxWidth: '100%', aspectRatio: 2.5 },
  buttons: { paddingHorizontal: 10 },
  buttonText: Fonts.sub2,
  close: { position: 'absolute', right: 14 },
});
