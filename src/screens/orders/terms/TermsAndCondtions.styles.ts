import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, paddingBottom: END_SPACE },
  // The bar covers the page's end, and the bubble rests above it.
  aboveBar: { paddingBottom: 100 + END_SPACE },
  card: {
    minHeight: 520,
    gap: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  terms: { flex: 1, borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 8 },
  text: { gap: 8, padding: 12 },
  heading: { ...Fonts.fontSemiBold, ...Fonts.h3, lineHeight: 26, color: Colors.labelColor },
  accept: { ...Fonts.fontRegular, fontSize: 13, lineHeight: 19 },
});
