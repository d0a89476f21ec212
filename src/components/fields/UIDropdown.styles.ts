import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  wrapper: { width: '95%', alignSelf: 'center', marginTop: 20 },
  bold: Fonts.fontBold,
  item: { ...Fonts.fontBold, ...Fonts.h3, paddingHorizontal: 10 },
  separator: { height: 1, backgroundColor: Colors.darkGrey },
  list: { maxHeight: '100%', borderWidth: 0 },
});
