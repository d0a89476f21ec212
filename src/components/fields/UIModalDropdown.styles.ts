import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { pickerField } from './DropdownPicker.styles';

export const styles = StyleSheet.create({
  field: { ...pickerField, borderWidth: 1.5 },
  invalid: { borderColor: Colors.red },
  text: { ...Fonts.fontRegular, ...Fonts.sub, flex: 1, color: Colors.black },
  label: { color: Colors.gray },
});
