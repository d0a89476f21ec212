import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', gap: 8, marginTop: 4 },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  statusText: {
    ...Fonts.fontMedium,
    flexShrink: 1,
    maxWidth: '90%',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.gray,
  },
  subscribed: { maxWidth: '100%', color: Colors.black },
  validity: { ...Fonts.fontRegular, fontSize: 12, lineHeight: 18, color: Colors.lightText },
  button: { width: 160, height: 40, borderRadius: 8 },
  current: { backgroundColor: Colors.green },
});
