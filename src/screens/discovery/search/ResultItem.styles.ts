import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 10,
    width: '96%',
    height: 100,
    marginBottom: 10,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { width: 120, height: '80%', aspectRatio: 'auto', borderRadius: 8 },
  badge: {
    ...Fonts.fontSemiBold,
    fontSize: 9,
    lineHeight: 14,
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    paddingVertical: 1,
    textTransform: 'uppercase',
    color: Colors.white,
    backgroundColor: Colors.gradient_primary,
  },

  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  titleBox: { flex: 1 },
  title: { ...Texts.heading, ...Fonts.fontBold, color: Colors.darkText },
  fact: { ...Texts.caption, color: Colors.lightText },
  price: { ...Texts.text, ...Fonts.fontSemiBold, color: Colors.labelColor },
});
