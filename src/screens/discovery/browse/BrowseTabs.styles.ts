import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 14, backgroundColor: Colors.white },
  tab: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: Colors.transparent,
  },
  chosen: { borderBottomColor: Colors.primary_Color },
  title: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.gray },
  chosenTitle: { color: Colors.black },
});
