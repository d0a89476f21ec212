import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  list: { gap: 12 },
  unverified: { backgroundColor: '#DFDFDF' },
  unverifiedText: { color: Colors.grey_light },
  // Covers the rows while they are loaded anew, so that the page keeps its height.
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Colors.lightBackground },
});
