import { Platform, StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  title: { ...Fonts.fontBold, fontSize: 20, color: Colors.white },
  message: {
    ...Fonts.fontSemiBold,
    ...Fonts.sub,
    width: '60%',
    textAlign: 'center',
    color: Colors.lightGray,
  },
  button: { width: 120, marginTop: 40 },
  close: { position: 'absolute', right: 10, top: Platform.OS === 'ios' ? 40 : 10 },
});
