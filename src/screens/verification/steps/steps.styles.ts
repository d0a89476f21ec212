import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  step: { gap: 16, padding: 16 },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    lineHeight: 26,
    color: Colors.labelColor,
    textAlign: 'center',
  },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, lineHeight: 21, color: Colors.darkText, textAlign: 'center' },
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
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { height: 48, borderRadius: 10 },
  wide: { width: '100%' },
  half: { width: '48%' },
  narrow: { width: '45%' },
});
