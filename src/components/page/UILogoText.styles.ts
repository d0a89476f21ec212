import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  text: { ...Fonts.fontBold, ...Fonts.h6, color: Colors.black },
});
