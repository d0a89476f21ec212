import { DropdownPicker, type DropdownPickerProps } from './DropdownPicker';
import { styles } from './DropDown.styles';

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
