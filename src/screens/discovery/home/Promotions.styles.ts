import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  section: { alignItems: 'center' },
  // A picture with words in it: a narrow phone shows it smaller, not cut off at the sides.
  banner: {
    aspectRatio: 368 / 200,
    maxHeight: 200,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple,
  },
  sellerBanner: { aspectRatio: 'auto', height: 150, backgroundColor: Colors.transparent },
  picture: { flex: 1 },
  // As wide as the banner is high, so that it runs from top to bottom once it is turned.
  ribbon: {
    position: 'absolute',
    top: 86,
    right: -86,
    width: 200,
    height: 28,
    justifyContent: 'center',
    backgroundColor: Colors.green,
    transform: [{ rotate: '270deg' }],
  },
  claimed: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.white, textAlign: 'center' },
});
