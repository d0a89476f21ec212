import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  // Leaves room for the wallet button below the last account.
  content: { gap: 16, padding: 16, paddingBottom: 100 },
  caption: { ...Fonts.fontSemiBold, ...Fonts.h3, lineHeight: 26, marginTop: 4, color: Colors.labelColor },
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
});
