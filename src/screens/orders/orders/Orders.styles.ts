import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  tabs: { marginHorizontal: 12, marginTop: 12 },
  body: { flex: 1 },
  list: { flexGrow: 1, paddingBottom: END_SPACE },
});
