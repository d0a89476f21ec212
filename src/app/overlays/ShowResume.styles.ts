import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  bar: {
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    boxShadow: '0 -2px 8px rgba(19, 21, 76, 0.12)',
  },
  picture: { width: 46, height: 46, borderRadius: 23, backgroundColor: Colors.lightBackground },
  texts: { flex: 1, marginHorizontal: 12 },
  car: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.black },
  goOn: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2 },
  goOnText: { ...Fonts.fontSemiBold, ...Fonts.small, color: Colors.orange },
  close: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.grey,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
