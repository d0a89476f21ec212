import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';
import { ownDrags } from '@/platform/ownDrags';

export const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    marginTop: 'auto',
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  grip: { ...ownDrags, paddingTop: 10, paddingBottom: 10, cursor: 'pointer' },
  bar: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.lightGray2 },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    marginTop: 8,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  contents: { flex: 1 },
});
