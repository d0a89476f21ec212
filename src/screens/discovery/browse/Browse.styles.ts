import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  list: { flex: 1 },
});
