import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  caption: { ...Fonts.fontSemiBold, ...Fonts.h3, lineHeight: 26, marginTop: 4, color: Colors.labelColor },
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
});
