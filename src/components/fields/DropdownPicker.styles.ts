import { StyleSheet, type ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

/** The closed look of every control that opens a list. */
export const pickerField: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 50,
  paddingHorizontal: 12,
  paddingVertical: 8,
  borderWidth: 1,
  borderColor: Colors.lightGray2,
  borderRadius: 8,
  backgroundColor: Colors.white,
};

export const styles = StyleSheet.create({
  control: pickerField,
  disabled: { opacity: 0.5 },
  label: { ...Fonts.fontRegular, ...Fonts.sub, flex: 1, minWidth: 0, color: Colors.black },
  placeholder: { color: Colors.gray },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  middle: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 60,
    pointerEvents: 'box-none',
  },
  strip: { position: 'absolute', paddingVertical: 4, pointerEvents: 'box-none' },
});
