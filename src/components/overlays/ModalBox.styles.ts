import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: Colors.labelColor,
    borderRadius: 5,
    backgroundColor: Colors.darkPurple,
    zIndex: 1000,
  },
  verification: { position: 'absolute', bottom: '20%', left: 20 },
  bank: { position: 'absolute', top: 120, left: 20 },
  card: { position: 'absolute', top: 100, left: 20 },
  info: { position: 'absolute', top: 50, left: 30 },
  close: { position: 'absolute', top: 2, right: 3 },
});
