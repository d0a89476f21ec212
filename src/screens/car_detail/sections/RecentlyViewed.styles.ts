import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.lightBackground, borderRadius: 12, paddingVertical: 14 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor, paddingHorizontal: 10 },
  cars: { gap: 12, paddingHorizontal: 10, paddingTop: 10, paddingBottom: 4 },
  car: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white, ...Shadows.card },
  picture: { width: '100%', height: 160 },
  // The seller's chips lie over the bottom.
  facts: { gap: 4, padding: 10, paddingBottom: 42 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  factText: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.gray },
  price: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  chips: { position: 'absolute', left: 10, bottom: 10 },
});
