import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  box: { justifyContent: 'center' },
  photo: { flex: 1 },
  video: { width: '100%', height: 250 },
});
