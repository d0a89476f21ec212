import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, type Ref } from 'react';
import {
  TextInput,
  View,
  type DimensionValue,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { Colors } from '@/theme';

import { EyeButton } from '../buttons/EyeButton';
import { fieldLook, styles } from './CustomInput.styles';
import { fieldState } from './fieldState';

interface CustomInputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** For screen readers; on the screen the placeholder is the only caption. */
  label?: string;
  /** Anything but an empty value shows the error look. The screen shows the message. */
  error?: unknown;
  isPassword?: boolean;
  disabled?: boolean;
  /** For good: what it holds is changed elsewhere, if at all. */
  fixed?: boolean;
  bgWhite?: boolean;
  backgroundColor?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  paddingV?: number;
  otherStyles?: StyleProp<TextStyle>;
}

/** The bordered field of most forms. */
export function CustomInput({
  label,
  error,
  isPassword = false,
  secureTextEntry = false,
  fixed = false,
  disabled = fixed,
  bgWhite = false,
  backgroundColor = Colors.lightBackground,
  width = '100%',
  height = 60,
  paddingV = 6,
  textAlign = 'left',
  otherStyles,
  onFocus,
  onBlur,
  ...input
}: CustomInputProps) {
  const [focused, setFocused] = useState(false);
  // Asked at each focus only: the fill mustn't change under the writer's hand.
  const [filled, setFilled] = useState(Boolean(input.value));
  const [shown, setShown] = useState(false);
  const look = fieldLook({ error: Boolean(error), focused, filled, bgWhite, backgroundColor });
  return (
    <View style={[styles.row, { width, height, paddingVertical: paddingV }, look, fixed && styles.fixed]}>
      <TextInput
        {...fieldState(label || input.placeholder, error)}
        placeholderTextColor={Colors.gray}
        secureTextEntry={secureTextEntry && !shown}
        editable={!disabled}
        // Browsers let a locked field have the focus, in which it looks ready. What it holds for good can be copied.
        tabIndex={disabled && !fixed ? -1 : undefined}
        style={[styles.text, disabled && !fixed && styles.locked, { textAlign }, otherStyles]}
        onFocus={(event) => {
          setFocused(true);
          setFilled(Boolean(input.value));
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        {...input}
      />
      {fixed && <Ionicons name="lock-closed-outline" size={18} color={Colors.gray} />}
      {isPassword ? (
        <EyeButton shown={shown} size={24} color={Colors.lightGray2} onPress={() => setShown(!shown)} />
      ) : null}
    </View>
  );
}
