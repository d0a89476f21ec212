import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  current: { borderColor: Colors.labelColor },
  picture: { width: '100%', height: 120 },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, lineHeight: 21, color: Colors.darkText, textAlign: 'center' },
  button: { height: 48, borderRadius: 10 },
});
