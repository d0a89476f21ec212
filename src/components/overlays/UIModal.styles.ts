import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  background: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '80%',
    minHeight: 100,
    padding: 20,
    borderRadius: 30,
    backgroundColor: Colors.white,
    ...Shadows.dialog,
  },
  close: { position: 'absolute', top: 10, right: 15 },
});
