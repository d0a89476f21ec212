import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, zIndex: 9999, pointerEvents: 'box-none' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '92%',
    maxWidth: 480,
    minHeight: 60,
    paddingVertical: 10,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 6,
    ...Shadows.floating,
  },
  success: { backgroundColor: '#4caf50' },
  error: { backgroundColor: '#f44336' },
  bell: { width: 25, height: 25, borderRadius: 15 },
  texts: { flex: 1, paddingHorizontal: 12 },
  title: { ...Fonts.fontBold, fontSize: 15, lineHeight: 21, color: Colors.white },
  text: { ...Fonts.fontRegular, fontSize: 15, lineHeight: 21, color: Colors.white },
  cross: { width: 20, height: 20, borderRadius: 15 },
});
