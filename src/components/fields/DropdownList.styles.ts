/*
 * Styles the dropdown's list: a bordered box with a search line and rows.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

import { LIST_HEIGHT } from './listPlace';

/**
 * The list can shrink below `LIST_HEIGHT` but not outgrow it, and it clips its rows to the round
 * corners. A row grows past 44 for a long label, whose `flex` pushes the check mark to the end.
 */
export const styles = StyleSheet.create({
  list: {
    flexShrink: 1,
    maxHeight: LIST_HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.lightGray2,
    borderRadius: 8,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  search: {
    ...Fonts.fontRegular,
    ...Fonts.h2,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray2,
    color: Colors.black,
    outlineWidth: 0,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: Colors.lightBackground },
  label: { ...Fonts.fontRegular, ...Fonts.sub, flex: 1, color: Colors.black },
});
