import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    width: '95%',
    alignSelf: 'center',
    marginVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    gap: 12,
    borderRadius: 10,
    backgroundColor: Colors.darkPurple,
    ...Shadows.card,
  },
  pictureRight: { flexDirection: 'row-reverse' },
  picture: { width: '40%', height: 130 },
  texts: { flex: 1, gap: 6, alignItems: 'flex-start' },
  title: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.labelColor },
  description: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.darkLabel },
  button: {
    ...Fonts.fontSemiBold,
    ...Fonts.sub2,
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 8,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.primary_Color,
  },
});
