import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  none: { ...Fonts.fontBold, ...Fonts.sub, padding: 40, textAlign: 'center', color: Colors.darkText },
  group: {
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  feature: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 40,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: Colors.lightBackground,
  },
  name: { ...Texts.label, flex: 1, color: Colors.darkText },
  value: {
    ...Texts.caption,
    maxWidth: '40%',
    textAlign: 'right',
    color: Colors.lightText,
  },
});
