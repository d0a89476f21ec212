/*
 * Gives `DropdownPicker` the forms' defaults. The caller's props are spread last, so a `style` or
 * `containerStyle` passed in replaces the default whole and isn't merged with it.
 */
import { StyleSheet } from 'react-native';

import { DropdownPicker, type DropdownPickerProps } from './DropdownPicker';

/** The picker of the forms, its list beside the control. */
export function DropDown<Value extends string | number | boolean>(picker: DropdownPickerProps<Value>) {
  return (
    <DropdownPicker
      dropDownDirection="TOP"
      listMode="SCROLLVIEW"
      style={styles.control}
      containerStyle={styles.container}
      {...picker}
    />
  );
}

const styles = StyleSheet.create({
  container: { width: '95%', alignSelf: 'center', marginVertical: 10 },
  control: { backgroundColor: '#fafafa' },
});
