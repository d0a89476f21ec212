import { StyleSheet } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  place: { width: '95%', alignSelf: 'center', marginTop: 6 },
  /** Where the cards would be. */
  failed: {
    position: 'absolute',
    left: 20,
    right: END_SPACE,
    bottom: 20,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  locate: {
    position: 'absolute',
    right: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
});
