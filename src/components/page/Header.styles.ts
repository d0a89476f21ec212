import { Platform, StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

const ios = Platform.OS === 'ios';

export const styles = StyleSheet.create({
  /** Of the phone's status bar, which takes the header's colour. */
  clear: { backgroundColor: Colors.white },
  bar: {
    width: '100%',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...(ios
      ? { height: 44, paddingLeft: 20, ...Shadows.card }
      : { minHeight: 45, paddingHorizontal: 8, paddingVertical: 10 }),
  },
  title: {
    textAlign: 'center',
    marginHorizontal: 40, // free of the chevron
    color: Colors.black,
    ...(ios ? { ...Fonts.fontBold, ...Fonts.h3 } : { ...Fonts.fontMedium, fontSize: 17 }),
  },
  besideText: { marginHorizontal: 100 },
  back: {
    position: 'absolute',
    left: ios ? 10 : 8,
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  backText: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.lightText },
  right: { position: 'absolute', right: 12, top: 0, bottom: 0, justifyContent: 'center' },
});
