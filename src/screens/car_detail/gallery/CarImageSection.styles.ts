import { StyleSheet } from 'react-native';

import { Colors, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 15,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
});
