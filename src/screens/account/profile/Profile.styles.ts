import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  photo: { alignSelf: 'center' },
  pencil: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.orange,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  half: { flex: 1 },
  // On a phone the row breaks, or names would be cut off.
  place: { flex: 1, minWidth: 140 },
  zipCode: { flex: 1, minWidth: 100 },
  caption: { ...Fonts.fontMedium, ...Fonts.sub2, lineHeight: 20, marginTop: 16, color: Colors.labelColor },
  fixed: { color: Colors.gray },
  state: { minHeight: 60, marginTop: 12, backgroundColor: Colors.lightBackground },
  filled: { backgroundColor: '#DFDFDF' },
  buttons: { gap: 12 },
});
