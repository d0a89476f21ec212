import Ionicons from '@expo/vector-icons/Ionicons';
import { useId, useLayoutEffect, useRef, useState } from 'react';
import {
  Pressable,
  Text,
  View,
  useWindowDimensions,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/theme';

import { Backdrop } from '../overlays/Backdrop';
import { Overlay } from '../overlays/Overlay';
import { DropdownList, type DropdownListProps } from './DropdownList';
import { styles } from './DropdownPicker.styles';
import { listPlace, type Frame } from './listPlace';

export interface DropdownPickerProps<Value> extends Partial<Omit<DropdownListProps<Value>, 'onChoose'>> {
  open?: boolean;
  setOpen?: (open: boolean) => void;
  /** Receives an updater, as a state setter does. */
  setValue?: (update: () => Value) => void;
  placeholder?: string;
  disabled?: boolean;
  /** "MODAL" shows the list in the middle of the screen, the others beside the control. */
  listMode?: 'MODAL' | 'SCROLLVIEW' | 'FLATLIST';
  /** The wanted side; the other one is taken when the list has more room there. */
  dropDownDirection?: 'TOP' | 'BOTTOM' | 'AUTO';
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A single choice from a short list. The list lies in an overlay, so nothing on the screen can cover or clip it. */
export function DropdownPicker<Value extends string | number | boolean>({
  open = false,
  setOpen,
  value,
  setValue,
  items = [],
  placeholder = 'Select an item',
  disabled = false,
  listMode = 'FLATLIST',
  dropDownDirection = 'AUTO',
  accessibilityLabel = placeholder,
  style,
  containerStyle,
  placeholderStyle,
  labelStyle,
  ...list
}: DropdownPickerProps<Value>) {
  const control = useRef<View>(null);
  const listId = useId();
  const [frame, setFrame] = useState<Frame>();
  const { height: screenHeight } = useWindowDimensions();
  const chosen = items.find((item) => item.value === value);
  const inModal = listMode === 'MODAL';
  const close = () => setOpen?.(false);

  useLayoutEffect(() => {
    if (!open) return;
    control.current?.measure((_x, _y, width, height, left, top) => setFrame({ left, top, width, height }));
  }, [open]);

  return (
    <View style={containerStyle}>
      <Pressable
        ref={control}
        role="combobox"
        aria-label={accessibilityLabel}
        accessibilityValue={{ text: chosen?.label }}
        aria-expanded={open}
        {...{ 'aria-controls': open ? listId : undefined }}
        disabled={disabled}
        style={[styles.control, style, disabled && styles.disabled]}
        onPress={() => setOpen?.(!open)}
      >
        <Text
          numberOfLines={1}
          style={[styles.label, ...(chosen ? [labelStyle] : [styles.placeholder, placeholderStyle])]}
        >
          {chosen?.label ?? placeholder}
        </Text>
        <Ionicons name={open ? 'chevron-up' : 'chevron-down'} size={18} color={Colors.black} />
      </Pressable>
      <Overlay id={listId} aria-label={accessibilityLabel} visible={open} onRequestClose={close}>
        <Backdrop style={inModal && styles.dimmed} onPress={close} />
        <View
          style={inModal ? styles.middle : [styles.strip, listPlace(frame, screenHeight, dropDownDirection)]}
        >
          <DropdownList
            {...list}
            items={items}
            value={value}
            onChoose={(picked) => {
              setValue?.(() => picked);
              close();
            }}
          />
        </View>
      </Overlay>
    </View>
  );
}
