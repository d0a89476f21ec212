import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: 'stretch' },
  tabs: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    padding: 6,
    borderRadius: 10,
    backgroundColor: Colors.lightBackground,
  },
  selected: { backgroundColor: Colors.labelColor },
  label: { ...Fonts.fontSemiBold, ...Fonts.small, lineHeight: 19, textAlign: 'center', color: Colors.gray },
  selectedLabel: { color: Colors.white },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
