import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  disabled: { opacity: 0.5 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub, flexShrink: 1, marginLeft: 10, color: Colors.black },
});
