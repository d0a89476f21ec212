import { useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors, GlobalStyle } from '@/theme';

import { EyeButton } from '../buttons/EyeButton';
import { fieldState } from './fieldState';

interface UITextInputProps extends TextInputProps {
  /** Reaches the text field itself. */
  ref?: Ref<TextInput>;
  labelText?: string;
  /** Follows the label in a lighter colour. */
  labelDetail?: string;
  error?: string;
  icon?: ReactNode;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  isPassword?: boolean;
  handleSubmit?: () => void;
  inputWrapStyle?: StyleProp<ViewStyle>;
  /** Of the row that holds the text and its icons. */
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  labelStyles?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
}

export function UITextInput({
  labelText,
  labelDetail,
  error,
  icon,
  startIcon,
  endIcon,
  isPassword = false,
  handleSubmit,
  inputWrapStyle,
  containerStyle,
  inputStyle,
  labelStyles,
  errorStyle,
  ...input
}: UITextInputProps) {
  const [shown, setShown] = useState(false);
  return (
    <View style={inputWrapStyle}>
      {labelText ? (
        <Text style={[GlobalStyle.inputLabel, labelStyles, error ? styles.red : null]}>
          {labelText}
          {labelDetail ? <Text style={styles.labelDetail}> {labelDetail}</Text> : null}
        </Text>
      ) : null}
      <View style={[GlobalStyle.inputContainer, styles.row, error ? styles.invalid : null, containerStyle]}>
        {icon}
        {startIcon ? <View style={[styles.icon, styles.startIcon]}>{startIcon}</View> : null}
        <TextInput
          {...fieldState(labelText || input.placeholder, error)}
          placeholderTextColor={Colors.gray}
          {...input}
          style={[GlobalStyle.inputStyle, styles.input, inputStyle]}
          secureTextEntry={isPassword && !shown}
          onSubmitEditing={handleSubmit}
        />
        {endIcon ? <View style={styles.icon}>{endIcon}</View> : null}
        {isPassword ? (
          <View style={styles.eye}>
            <EyeButton
              shown={shown}
              size={20}
              color={Colors.gradient_primary}
              onPress={() => setShown(!shown)}
            />
          </View>
        ) : null}
      </View>
      {error ? (
        <Text aria-live="polite" style={[GlobalStyle.errorText, styles.error, errorStyle]}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  red: { color: Colors.red },
  labelDetail: { color: Colors.lightText },
  // Always there, or the text would jump when an error comes up.
  row: { overflow: 'hidden', borderWidth: 1.5, borderColor: Colors.transparent },
  invalid: { borderColor: Colors.red },
  icon: { width: '10%', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  startIcon: { backgroundColor: '#e0e0e0' },
  input: { minWidth: 0, paddingVertical: 10, outlineWidth: 0 },
  eye: { paddingHorizontal: 12 },
  error: { paddingHorizontal: 15 },
});
