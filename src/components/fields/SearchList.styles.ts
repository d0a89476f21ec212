import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

/** Fixed, so that the index can jump to rows that aren't drawn yet; holds two lines. */
export const ROW_HEIGHT = 52;

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  search: {
    ...Fonts.fontRegular,
    ...Fonts.h2,
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.lightBackground,
    color: Colors.black,
    outlineWidth: 0,
  },
  prompt: { ...Fonts.fontMedium, ...Fonts.sub2, paddingHorizontal: 16, paddingBottom: 8, color: Colors.gray },
  body: { flex: 1, flexDirection: 'row', borderTopWidth: 1, borderColor: Colors.borderColor },
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.lightBackground,
  },
  pressed: { backgroundColor: Colors.lightBackground },
  name: { ...Texts.row, color: Colors.black },
  index: { flexGrow: 0, width: 36 },
  letters: { flexGrow: 1, justifyContent: 'center' },
  letter: { alignItems: 'center', paddingVertical: 3 },
  letterText: { ...Fonts.fontMedium, ...Fonts.small, color: Colors.gray },
  currentLetter: { ...Fonts.fontBold, color: Colors.orange },
  toTop: {
    position: 'absolute',
    right: 48,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_Color,
    ...Shadows.floating,
  },
});
