import { StyleSheet } from 'react-native';

import { Colors, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  caption: { ...Texts.title, marginTop: 4, color: Colors.labelColor },
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
});
