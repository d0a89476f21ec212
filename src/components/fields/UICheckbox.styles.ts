import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  box: { alignItems: 'center', justifyContent: 'center' },
  minus: { position: 'absolute', width: 10, height: 2.5, backgroundColor: Colors.primary_Color },
  disabled: { opacity: 0.5 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub, flexShrink: 1, marginLeft: 10, color: Colors.black },
});
