import { StyleSheet } from 'react-native';

import { BUBBLE_SIZE } from '@/components/page/floating';
import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    width: BUBBLE_SIZE,
    height: BUBBLE_SIZE,
    borderRadius: BUBBLE_SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.yellow,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 999,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  // Or a browser would drag the picture in place of the bubble.
  icon: { width: 49, height: 49, pointerEvents: 'none' },
});
