import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  // The ground of the placeholder, which thus fills a box of any shape.
  box: { aspectRatio: 4 / 3, backgroundColor: '#E9EBF8', overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill },
  band: { ...Fonts.fontBold, ...Fonts.small, color: Colors.white, textAlign: 'center', paddingVertical: 2 },
});
