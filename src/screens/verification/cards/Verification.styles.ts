import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors } from '@/theme';

import { heading } from '../heading';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  content: { gap: 16, padding: 16 },
  // The bar covers the page's end, and the bubble rests above it.
  aboveBar: { paddingBottom: 100 + END_SPACE },
  panel: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white },
  heading,
});
