import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  label: { ...Fonts.fontMedium, ...Fonts.h2, textAlign: 'center', color: Colors.lightText },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  description: {
    ...Fonts.fontRegular,
    ...Fonts.sub2,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.darkText,
  },
});
