import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  box: { width: 800, height: 500, top: -120, borderRadius: 200, overflow: 'hidden' },
  car: { width: '100%', height: '100%' },
  title: {
    ...Fonts.fontMedium,
    ...Fonts.medium,
    position: 'absolute',
    top: '50%',
    width: '100%',
    paddingHorizontal: '10%',
    textAlign: 'center',
    color: Colors.gray,
  },
});
