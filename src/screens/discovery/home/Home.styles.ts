import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 20, paddingBottom: END_SPACE },
  top: { height: 200 },
  picture: { ...StyleSheet.absoluteFill },
});
