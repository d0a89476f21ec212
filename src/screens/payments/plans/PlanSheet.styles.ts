import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary_Color },
  lightPage: { backgroundColor: Colors.white },
  header: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
  title: { ...Fonts.fontBold, fontSize: 20, lineHeight: 28, paddingRight: 44, color: Colors.white },
  darkText: { color: Colors.labelColor },
  centred: { paddingLeft: 44, textAlign: 'center' },
  close: { position: 'absolute', right: 12 },
  content: { gap: 20, padding: 16 },
});
