/*
 * Styles a service card as a row of fixed height, with the picture taking 40 percent of the width
 * and the texts the rest.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

/**
 * share is placed absolutely in the lower right corner and takes no room of its own; the right
 * margin of 32 on price leaves space there.
 */
export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 120,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#F6F6F6',
    ...Shadows.card,
  },
  inRow: { marginRight: 15 },
  inList: { width: '100%', marginBottom: 20 },
  picture: { width: '40%', height: '100%', aspectRatio: 'auto' },
  texts: { flex: 1, justifyContent: 'center', gap: 3, padding: 10 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub2, lineHeight: 20, color: Colors.darkText },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fact: { ...Fonts.fontRegular, fontSize: 12, lineHeight: 17, color: Colors.darkText },
  more: { color: Colors.gray },
  price: { ...Texts.label, marginRight: 32, color: Colors.primary_Color },
  share: { position: 'absolute', right: 8, bottom: 8 },
});
