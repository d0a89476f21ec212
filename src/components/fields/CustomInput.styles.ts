import { StyleSheet, type ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

interface FieldState {
  error: boolean;
  focused: boolean;
  filled: boolean;
  bgWhite: boolean;
  backgroundColor: string;
}

/** The fill tells the field's state; the first that holds wins. */
export function fieldLook({ error, focused, filled, bgWhite, backgroundColor }: FieldState): ViewStyle {
  if (error) return { backgroundColor: '#FFEBEB', borderWidth: 1.5, borderColor: Colors.red };
  if (focused) return { backgroundColor: '#FFF' };
  if (filled) return { backgroundColor: '#DFDFDF' };
  return { backgroundColor: bgWhite ? Colors.white : backgroundColor };
}

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.lightGray2,
    borderRadius: 8,
  },
  /** What can't be changed here lies flat on the page, beside the grey of the other filled ones. */
  fixed: { backgroundColor: Colors.transparent, borderStyle: 'dashed' },
  locked: { pointerEvents: 'none' },
  text: {
    ...Fonts.fontRegular,
    ...Fonts.h2,
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: Colors.black,
    outlineWidth: 0,
  },
});
