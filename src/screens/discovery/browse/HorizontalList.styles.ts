import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  heading: {
    ...Fonts.fontSemiBold,
    ...Fonts.h2,
    color: Colors.labelColor,
    paddingHorizontal: 10,
    paddingBottom: 4,
  },
  events: { paddingHorizontal: 10, paddingBottom: 14 },
  // The car cards bring a margin of 5 with them.
  strip: { paddingHorizontal: 5, paddingBottom: 8 },
  // As high as its cards, so that nothing moves when they arrive.
  cars: { minHeight: 140 },
});
