import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  red: { color: Colors.red },
  labelDetail: { color: Colors.lightText },
  // Always there, or the text would jump when an error comes up.
  row: { overflow: 'hidden', borderWidth: 1.5, borderColor: Colors.transparent },
  invalid: { borderColor: Colors.red },
  icon: { width: '10%', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  startIcon: { backgroundColor: '#e0e0e0' },
  input: { minWidth: 0, paddingVertical: 10, outlineWidth: 0 },
  eye: { paddingHorizontal: 12 },
  errorText: { paddingHorizontal: 15 },
});
