import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  /** The chat button lies over the page's end, which can be scrolled clear of it. */
  content: { padding: 16, paddingBottom: 90, gap: 20 },
  person: { alignItems: 'center', gap: 10 },
  name: { ...Fonts.fontBold, fontSize: 22, lineHeight: 30, color: Colors.labelColor, textAlign: 'center' },
});
