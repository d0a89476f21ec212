import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  card: { width: '90%', maxHeight: '90%' },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor, textAlign: 'center' },
  contents: { paddingTop: 12, gap: 6 },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: Colors.homeBackground,
  },
  resultLabel: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.lightText },
  instalment: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
});
