import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

import { heading } from '../heading';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  content: { gap: 16, padding: 16 },
  aboveBar: { paddingBottom: 100 },
  panel: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white },
  heading,
});
