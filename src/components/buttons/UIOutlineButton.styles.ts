/*
 * Leaves the border to the inner button: the container has none, only a shadow and the same
 * corners.
 */
import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  container: { borderRadius: 10, borderWidth: 0, ...Shadows.card },
  button: { borderRadius: 10, borderWidth: 2, borderColor: Colors.labelColor },
  title: { fontSize: 18, lineHeight: 22 },
});
