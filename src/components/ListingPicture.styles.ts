import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  box: { aspectRatio: 4 / 3, backgroundColor: Colors.lightBackground, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill },
  band: { ...Fonts.fontBold, ...Fonts.small, color: Colors.white, textAlign: 'center', paddingVertical: 2 },
});
