import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  contents: { backgroundColor: Colors.white, paddingTop: 0 },
  take: { backgroundColor: Colors.orange },
});
