import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  /** The chat button lies over the page's end, which can be scrolled clear of it. */
  content: { padding: 16, paddingBottom: END_SPACE, gap: 20 },
  person: { alignItems: 'center', gap: 10 },
  name: { ...Fonts.fontBold, fontSize: 22, lineHeight: 30, color: Colors.labelColor, textAlign: 'center' },
});
