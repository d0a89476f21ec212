import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  content: { padding: 16, gap: 20 },
  title: { ...Texts.headline, color: Colors.labelColor },

  form: { gap: 14 },
  label: { ...Texts.label, color: Colors.darkText },
  icon: { width: 24, height: 24 },
  lists: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Two in a row where both names have room.
  list: { flexGrow: 1, flexBasis: '45%', minWidth: 150 },
  withIcon: { flexDirection: 'row', gap: 8 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: Colors.borderColor },
  orText: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.lightText },

  banners: { marginHorizontal: -16 },
  banner: { marginHorizontal: 16, borderRadius: 16, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1170 / 510 },

  steps: { gap: 16 },
  step: { borderRadius: 16, backgroundColor: Colors.white, overflow: 'hidden', ...Shadows.card },
  stepPicture: { width: '100%', height: 160 },
  stepBelow: { flexDirection: 'row', gap: 12, padding: 16 },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.labelColor,
  },
  numberText: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.white },
  stepTexts: { flex: 1, gap: 4 },
  stepTitle: { ...Texts.heading, color: Colors.darkText },
  stepLine: { ...Texts.text, color: Colors.lightText },
});
