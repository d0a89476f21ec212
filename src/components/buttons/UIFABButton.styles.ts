import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  container: { position: 'absolute', right: 20, bottom: 20, flexDirection: 'row', alignItems: 'center' },
  titleTab: {
    minWidth: 80,
    height: 35,
    marginRight: -8,
    paddingLeft: 12,
    paddingRight: 16,
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: Colors.primary_Color,
  },
  title: { ...Fonts.fontBold, ...Fonts.h2, textAlign: 'center', color: Colors.white },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_Color,
    ...Shadows.floating,
  },
  image: { width: 60, height: 60, borderRadius: 30, resizeMode: 'cover' },
});
