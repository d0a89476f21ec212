import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  facet: { gap: 10 },
  title: { ...Fonts.fontBold, ...Fonts.sub, lineHeight: 22, color: Colors.labelColor },
  row: { flexDirection: 'row', gap: 10 },
  scooter: { width: 22, height: 22, resizeMode: 'contain' },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  chosenTile: { backgroundColor: Colors.primary_Color, borderColor: Colors.primary_Color },
  gearbox: { width: 50, height: 50, resizeMode: 'contain' },
  tileText: { ...Fonts.fontMedium, ...Fonts.small, lineHeight: 18 },
});
