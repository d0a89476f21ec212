/*
 * Lays out a card with its picture on top, rounded at the upper corners only, and a body below
 * that spreads its rows over the height left.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 'auto', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  body: { flex: 1, justifyContent: 'space-between', gap: 6, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 28 },
  divider: { height: 1, backgroundColor: Colors.lightGray },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  end: { alignItems: 'flex-end' },
});
