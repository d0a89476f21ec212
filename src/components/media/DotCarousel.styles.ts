import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6, height: 20 },
  dotsOver: { position: 'absolute', left: 0, right: 0, bottom: 8, pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.lightGray2 },
  currentDot: { width: 22, backgroundColor: Colors.labelColor },
  whiteDot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    marginHorizontal: 5,
    backgroundColor: Colors.white,
    opacity: 0.4,
    transform: [{ scale: 0.6 }],
  },
  currentWhiteDot: { opacity: 1, transform: [{ scale: 1 }] },
});
