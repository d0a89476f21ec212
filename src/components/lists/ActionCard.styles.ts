import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: 12,
    marginTop: 12,
    padding: 10,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  whole: { ...StyleSheet.absoluteFill, borderRadius: 12 },
  // Presses on pictures and texts fall through to the card, those on buttons don't.
  pictureBox: { width: '36%', minHeight: 130, pointerEvents: 'box-none' },
  picture: {
    ...StyleSheet.absoluteFill,
    aspectRatio: 'auto',
    borderRadius: 8,
    pointerEvents: 'none',
  },
  pictureButtons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 'auto',
    padding: 6,
    pointerEvents: 'box-none',
  },
  details: { flex: 1, gap: 4, pointerEvents: 'box-none' },
  head: { flexDirection: 'row', gap: 6, pointerEvents: 'box-none' },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.sub,
    flex: 1,
    color: Colors.labelColor,
    pointerEvents: 'none',
  },
  views: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 3,
    pointerEvents: 'none',
  },
  viewsText: { ...Texts.fine, color: Colors.lightText },
  texts: { gap: 2, pointerEvents: 'none' },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    marginTop: 'auto',
    paddingTop: 6,
    pointerEvents: 'box-none',
  },
  action: { width: 48, alignItems: 'center', gap: 2 },
  off: { opacity: 0.4 },
  disc: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  caption: {
    ...Fonts.fontMedium,
    fontSize: 9.5,
    lineHeight: 13,
    textAlign: 'center',
    color: Colors.darkText,
  },
});
