import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { width: 120, aspectRatio: 'auto', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2, padding: 8, paddingLeft: 10 },
  price: { ...Texts.note, ...Fonts.fontMedium, color: Colors.labelColor },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stock: {
    ...Texts.fine,
    ...Fonts.fontMedium,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.green,
  },
  gone: { backgroundColor: Colors.lightRed },
  button: { width: 92, height: 28, borderRadius: 6 },
  buttonText: { fontSize: 11, lineHeight: 16 },
  corner: { position: 'absolute', top: 4, right: 4 },
});
