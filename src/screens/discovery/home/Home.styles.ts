import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 20, paddingBottom: 28 },
  top: { height: 200 },
  picture: { ...StyleSheet.absoluteFill },
});
