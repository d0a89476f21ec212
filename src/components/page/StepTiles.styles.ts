import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexGrow: 0, borderTopWidth: 1, borderTopColor: Colors.lightGray },
  tiles: { flexGrow: 1, justifyContent: 'space-around', gap: 6, padding: 8 },
  tile: {
    minWidth: 85,
    height: 72,
    paddingHorizontal: 6,
    gap: 6,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  currentTile: { backgroundColor: Colors.labelColor },
  title: { ...Fonts.fontSemiBold, fontSize: 12, textAlign: 'center' },
});
