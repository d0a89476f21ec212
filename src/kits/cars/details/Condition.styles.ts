import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, backgroundColor: Colors.lightBackground },
  title: { ...Texts.title, ...Fonts.fontBold, color: Colors.labelColor },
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
  category: { ...Texts.row, ...Fonts.fontBold, color: Colors.darkText },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 38,
    gap: 12,
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.lightBackground },
  name: { ...Texts.note, flex: 1, color: Colors.darkText },
  answer: { ...Texts.label, color: Colors.labelColor },
});
