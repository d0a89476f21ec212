import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: 4,
    right: 10,
    width: 224,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 44,
    paddingHorizontal: 10,
    backgroundColor: Colors.lightBackground,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  chosen: { backgroundColor: Colors.labelColor },
  name: { ...Fonts.fontMedium, fontSize: 12, flex: 1 },
});
