import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  card: { gap: 20, padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  logo: { width: 140, height: 36, alignSelf: 'center' },
  divider: { height: 1, backgroundColor: Colors.lightGray },
});
