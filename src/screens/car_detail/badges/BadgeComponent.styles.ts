import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 3,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 10,
    ...Shadows.card,
  },
  atLeft: { left: 0 },
  atRight: { right: 10 },
  label: { ...Fonts.fontMedium, fontSize: 10, lineHeight: 15, color: Colors.white },
  small: { fontSize: 8, lineHeight: 12 },
});
