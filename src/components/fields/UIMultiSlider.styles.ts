import { StyleSheet } from 'react-native';

import { ownDrags } from '@/platform/ownDrags';
import { Colors, Fonts, Shadows } from '@/theme';

const TOUCH_SIZE = 44;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // Wide enough for "₹99.99 Lakh", so that the track keeps its length while a thumb moves.
  label: {
    ...Fonts.fontRegular,
    ...Fonts.small,
    minWidth: 84,
    textAlign: 'center',
    color: Colors.grey_light,
  },
  slider: { flex: 1, height: TOUCH_SIZE, marginHorizontal: 14, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.lightGray2,
  },
  chosen: { backgroundColor: Colors.primary_Color },
  thumbArea: {
    ...ownDrags,
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginLeft: -TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'pointer',
  },
  onTop: { zIndex: 1 },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: Colors.primary_Color, ...Shadows.card },
});
