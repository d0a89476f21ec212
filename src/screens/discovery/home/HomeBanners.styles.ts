import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const MARGIN = 11;

export const styles = StyleSheet.create({
  row: { paddingRight: MARGIN },
  banner: {
    aspectRatio: 834 / 480, // as the pictures
    marginLeft: MARGIN,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple,
  },
  picture: { flex: 1 },
});
