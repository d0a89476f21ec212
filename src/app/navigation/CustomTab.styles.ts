import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    paddingTop: 8,
  },
  button: { flex: 1, alignItems: 'center' },
  label: { ...Fonts.fontLight, fontSize: 9.5, color: Colors.grey, marginTop: 2 },
  selectedLabel: { ...Fonts.fontBold, color: Colors.primary_Color },
});
