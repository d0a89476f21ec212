import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { maxHeight: '100%', padding: 25, alignItems: 'center' },
  stretched: { alignItems: 'stretch' },
});
