import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  /** Gives way where the texts need more room. */
  picture: { height: '40%', flexShrink: 1 },
  texts: { minHeight: '40%', paddingVertical: 12, paddingHorizontal: 24, justifyContent: 'center', gap: 12 },
  title: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.labelColor, textAlign: 'center' },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.iconColor, textAlign: 'center' },
  call: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.labelColor, textAlign: 'center' },
  buttons: { height: '20%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  button: { width: '45%', height: 50 },
  wideButton: { width: '90%', height: 50 },
});
