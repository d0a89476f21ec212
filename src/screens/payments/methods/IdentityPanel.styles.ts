import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  panel: { gap: 16, padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  text: { ...Fonts.fontRegular, ...Fonts.sub, lineHeight: 23, color: Colors.darkText },
});
