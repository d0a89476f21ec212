import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  ownRow: { flexDirection: 'row-reverse' },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.secondary,
  },
  ownBadge: { backgroundColor: Colors.labelColor },
  systemBadge: { backgroundColor: Colors.primary_dark },
  letters: { ...Fonts.fontBold, ...Fonts.sub2, color: Colors.white },

  bubble: {
    flexShrink: 1,
    maxWidth: 290,
    gap: 6,
    padding: 12,
    borderRadius: 14,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  ownBubble: { backgroundColor: Colors.lightPurple },
  /** Cards with a title hold buttons, which need some width. */
  card: { flexGrow: 1 },
  sender: { ...Fonts.fontBold, ...Fonts.sub2, color: Colors.darkText },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, flexShrink: 1 },
  text: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.darkText },
  capitalized: { textTransform: 'capitalize' },
  strong: { ...Fonts.fontSemiBold, ...Fonts.sub, color: Colors.darkText },
  centered: { textAlign: 'center' },
  buttons: { gap: 8, paddingTop: 4 },
  accept: { backgroundColor: Colors.purple },
  pair: { gap: 8 },
  past: { backgroundColor: Colors.lightGray },
  pastOutline: { borderColor: Colors.lightGray },
  pastText: { color: Colors.lightText },
  time: { ...Fonts.fontRegular, fontSize: 12, alignSelf: 'flex-end', color: Colors.lightText },
});
