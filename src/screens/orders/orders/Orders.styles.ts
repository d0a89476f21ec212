import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  tabs: { padding: 16, paddingBottom: 0 },
  body: { flex: 1 },
  list: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: END_SPACE },
});
