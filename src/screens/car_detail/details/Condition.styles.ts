import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, backgroundColor: Colors.lightBackground },
  title: { ...Fonts.fontBold, ...Fonts.h3, lineHeight: 26, color: Colors.labelColor },
  text: { ...Texts.note, color: Colors.lightText },

  card: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
  },
  picture: { width: 24, height: 24 },
  category: { ...Fonts.fontBold, ...Fonts.sub, lineHeight: 22, color: Colors.darkText },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 38,
    gap: 12,
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.lightBackground },
  name: { ...Fonts.fontRegular, ...Fonts.small, lineHeight: 19, flex: 1, color: Colors.darkText },
  answer: { ...Texts.label, color: Colors.labelColor },
});
