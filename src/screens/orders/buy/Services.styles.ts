import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  // The bar covers the page's end, and the bubble rests above it.
  content: { padding: 16, paddingBottom: 100 + END_SPACE },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  heading: { ...Texts.title, textAlign: 'center', color: Colors.labelColor },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  row: {
    flexDirection: 'row',
    height: 120,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  service: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  icon: { width: 48, height: 48 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub2, textAlign: 'center', color: Colors.darkText },
});
