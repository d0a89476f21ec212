import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
  },
  title: { ...Texts.title, color: Colors.labelColor },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },

  body: { alignItems: 'center', gap: 14, paddingVertical: 16 },
  car: {
    ...Texts.title,
    ...Fonts.fontBold,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: Colors.darkText,
  },
  price: { ...Texts.heading, ...Fonts.fontBold, color: Colors.blue },

  none: { ...Texts.heading, marginTop: 120, color: Colors.gray },
  card: {
    alignSelf: 'stretch',
    gap: 10,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  chip: {
    ...Texts.label,
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    color: Colors.labelColor,
    backgroundColor: Colors.secondLightGray,
  },
  photo: { width: '100%', height: 240, aspectRatio: 'auto', borderRadius: 8 },
});
