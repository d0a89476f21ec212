import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

/** Of either end of the bar. */
export const MIN_END = 44;

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingBottom: 8,
    minHeight: 56,
    backgroundColor: Colors.white,
  },
  overBanner: { backgroundColor: Colors.transparent },
  left: { minWidth: MIN_END, flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
  subTitle: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.gray },
  search: { flex: 1 },
  searchField: { marginHorizontal: 4 },
  searchText: { ...Fonts.h2, marginLeft: 8 },
  searchOverBanner: { borderWidth: 0 },
  logo: { flex: 1, height: 30 },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 6,
    color: Colors.black,
    textAlign: 'center',
  },
  // Gives way before the title does.
  right: { minWidth: MIN_END, flexShrink: 1000, alignItems: 'flex-end' },
  bell: { minWidth: MIN_END, alignItems: 'flex-end' },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    backgroundColor: Colors.gradient_primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { ...Fonts.fontSemiBold, fontSize: 10, color: Colors.white },
});
