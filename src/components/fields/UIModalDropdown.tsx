import Ionicons from '@expo/vector-icons/Ionicons';
import { useId, useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors, Fonts } from '@/theme';

import { pickerField } from './DropdownPicker.styles';
import { fieldState } from './fieldState';
import { SearchList } from './SearchList';

interface UIModalDropdownProps<Item> extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  data?: Item[];
  /** The field's text while nothing is chosen. */
  label?: string;
  /** Chosen from the start. */
  initial?: Item;
  error?: boolean;
  icon?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Gets an empty record when the choice is cleared. */
  onSelected?: (item: Item | Partial<Item>) => void;
  onClosed?: () => void;
  onBackButtonPressed?: () => void;
}

const caret = <Ionicons name="caret-down" size={16} color={Colors.gray} />;

/** A field that opens a long list over the whole screen, with a search field and an index. */
export function UIModalDropdown<Item extends { Name: string }>({
  data = [],
  label = '',
  initial,
  error = false,
  icon = caret,
  contentContainerStyle,
  onSelected,
  onClosed,
  onBackButtonPressed,
  disabled,
  ...pressable
}: UIModalDropdownProps<Item>) {
  const [open, setOpen] = useState(false);
  const listId = useId();
  const [chosen, setChosen] = useState(initial);
  const inactive = disabled || data.length === 0;

  function choose(item: Item) {
    setOpen(false);
    setChosen(item);
    onSelected?.(item);
  }
  function clear() {
    setOpen(false);
    setChosen(undefined);
    onSelected?.({});
    onClosed?.();
  }
  function goBack() {
    setOpen(false);
    onBackButtonPressed?.();
  }

  return (
    <>
      <Pressable
        role="combobox"
        {...fieldState(label, error)}
        accessibilityValue={{ text: chosen?.Name }}
        aria-expanded={open}
        {...{ 'aria-controls': open ? listId : undefined }}
        disabled={inactive}
        style={[styles.field, error && styles.invalid, contentContainerStyle]}
        onPress={() => setOpen(true)}
        {...pressable}
      >
        <Text style={[styles.text, !chosen && styles.label]}>{chosen?.Name ?? label}</Text>
        {icon}
      </Pressable>
      {open ? (
        <SearchList id={listId} items={data} onChoose={choose} onBack={goBack} onClear={clear} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: { ...pickerField, borderWidth: 1.5 },
  invalid: { borderColor: Colors.red },
  text: { ...Fonts.fontRegular, ...Fonts.sub, flex: 1, color: Colors.black },
  label: { color: Colors.gray },
});
