import { View, type StyleProp, type ViewStyle } from 'react-native';

import { DropdownPicker, type DropdownPickerProps } from './DropdownPicker';
import { styles } from './UIDropdown.styles';

interface UIDropdownProps<Value> extends DropdownPickerProps<Value> {
  viewStyle?: StyleProp<ViewStyle>;
}

/** The picker of the lead screens, its list in the middle of the screen. */
export function UIDropdown<Value extends string | number | boolean>({
  viewStyle,
  ...picker
}: UIDropdownProps<Value>) {
  return (
    <View style={[styles.wrapper, viewStyle]}>
      <DropdownPicker
        listMode="MODAL"
        placeholderStyle={styles.bold}
        labelStyle={styles.bold}
        listItemLabelStyle={styles.item}
        itemSeparatorStyle={styles.separator}
        dropDownContainerStyle={styles.list}
        {...picker}
      />
    </View>
  );
}
