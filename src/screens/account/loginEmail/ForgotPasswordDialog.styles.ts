import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  card: { padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.dialog },
  picture: { width: '100%', height: 140, marginVertical: 12, resizeMode: 'contain' },
});
