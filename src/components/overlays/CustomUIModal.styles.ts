import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { maxHeight: '100%', padding: 20, alignItems: 'center', backgroundColor: Colors.white },
  stretched: { alignItems: 'stretch' },
});
