import { StyleSheet } from 'react-native';

import { Colors, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  time: {
    position: 'absolute',
    left: 0,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: 'crimson',
  },
  timeText: { ...Texts.heading, color: Colors.white },
  buttons: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 48,
    padding: 20,
  },
  button: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: Colors.white,
  },
  off: { opacity: 0.5 },
});
