import { StyleSheet } from 'react-native';

import { Colors, Texts } from '@/theme';

export const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  card: { gap: 14 },
  text: { ...Texts.text, color: Colors.lightText },
  divider: { height: 1, backgroundColor: Colors.lightGray },
  centred: { textAlign: 'center' },
  pair: { flexDirection: 'row', gap: 12 },
});
