import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 5,
    ...Shadows.card,
  },
  smallChip: { gap: 3, paddingVertical: 2, paddingHorizontal: 2, minHeight: 20 },
  text: { ...Fonts.fontSemiBold, fontSize: 10, lineHeight: 15, color: Colors.white },
  smallText: { fontSize: 8, lineHeight: 12 },
  lightText: { color: Colors.lightText },
  verified: { marginRight: 5, backgroundColor: Colors.green },
  verifiedSmall: { width: 70, marginRight: 5, backgroundColor: Colors.green },
  owner: { backgroundColor: Colors.blue },
  ownerSmall: { width: 85, backgroundColor: Colors.blue },
  testDrive: { backgroundColor: Colors.lightGray },
  testDriveSmall: { width: 85, backgroundColor: Colors.lightGray },
});
