/*
 * Styles for a full-screen map with its controls laid over it.
 */
import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

/**
 * `locate` has no `top`, because the screen works that out from its height and safe area.
 */
export const styles = StyleSheet.create({
  page: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  place: { width: '95%', alignSelf: 'center', marginTop: 6 },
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
