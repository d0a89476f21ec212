import { useState, type ReactNode, type Ref } from 'react';
import {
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
import { styles } from './UITextInput.styles';

interface UITextInputProps extends TextInputProps {
  /** Reaches the text field itself. */
  ref?: Ref<TextInput>;
  labelText?: string;
  /** Follows the label in a lighter colour. */
  labelDetail?: string;
  errorText?: string;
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
  errorTextStyle?: StyleProp<TextStyle>;
}

export function UITextInput({
  labelText,
  labelDetail,
  errorText,
  icon,
  startIcon,
  endIcon,
  isPassword = false,
  handleSubmit,
  inputWrapStyle,
  containerStyle,
  inputStyle,
  labelStyles,
  errorTextStyle,
  ...input
}: UITextInputProps) {
  const [shown, setShown] = useState(false);
  return (
    <View style={inputWrapStyle}>
      {labelText ? (
        <Text style={[GlobalStyle.inputLabel, labelStyles, errorText ? styles.red : null]}>
          {labelText}
          {labelDetail ? <Text style={styles.labelDetail}> {labelDetail}</Text> : null}
        </Text>
      ) : null}
      <View
        style={[GlobalStyle.inputContainer, styles.row, errorText ? styles.invalid : null, containerStyle]}
      >
        {icon}
        {startIcon ? <View style={[styles.icon, styles.startIcon]}>{startIcon}</View> : null}
        <TextInput
          {...fieldState(labelText || input.placeholder, errorText)}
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
      {errorText ? (
        <Text aria-live="polite" style={[GlobalStyle.errorText, styles.errorText, errorTextStyle]}>
          {errorText}
        </Text>
      ) : null}
    </View>
  );
}
