import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

import { heading } from '../heading';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  step: { gap: 16, padding: 16 },
  heading,
  card: { width: '100%', height: 190 },
  selfie: { width: '100%', height: 400 },
  smallSelfie: { width: '100%', height: 300 },
  photo: { width: '100%', height: 300, borderRadius: 12, backgroundColor: Colors.lightBackground },
  discard: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  message: { textAlign: 'center' },
});
