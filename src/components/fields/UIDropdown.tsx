import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { DropdownPicker, type DropdownPickerProps } from './DropdownPicker';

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

const styles = StyleSheet.create({
  wrapper: { width: '95%', alignSelf: 'center', marginTop: 20 },
  bold: Fonts.fontBold,
  item: { ...Fonts.fontBold, ...Fonts.h3, paddingHorizontal: 10 },
  separator: { height: 1, backgroundColor: Colors.darkGrey },
  list: { maxHeight: '100%', borderWidth: 0 },
});
