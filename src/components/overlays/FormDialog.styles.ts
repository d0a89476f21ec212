import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { flexGrow: 0, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.dialog },
  content: { padding: 20, gap: 14 },
  title: { ...Fonts.fontSemiBold, fontSize: 20, lineHeight: 28, color: Colors.labelColor },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 6 },
  button: { flex: 1, width: 'auto', height: 48, borderRadius: 10 },
  buttonText: { ...Fonts.h2, lineHeight: 20 },
});
