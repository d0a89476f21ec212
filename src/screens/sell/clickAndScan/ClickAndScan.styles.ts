import { StyleSheet } from 'react-native';

import { Colors, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  fill: { flex: 1 },
  panel: { padding: 20, gap: 12, backgroundColor: Colors.white },
  title: {
    ...Texts.title,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  text: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  card: {
    margin: 16,
    gap: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.dialog,
  },
  icon: { width: 72, height: 48, alignSelf: 'center' },
  cardText: {
    ...Texts.heading,
    textAlign: 'center',
    color: Colors.darkText,
  },
  close: { position: 'absolute', top: 10, right: 10 },
});
