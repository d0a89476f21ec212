import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  Text,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/theme';

import { UIButtonStyles as styles } from './UIButton.styles';

export interface UIButtonProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  text?: string;
  /** Wins over `text`. */
  title?: string;
  /** Anything but "outline" and "secondary" looks primary. */
  type?: 'primary' | 'secondary' | 'outline' | 'button';
  /** Colours the button by what it does: "danger" takes away or refuses, "success" agrees or is done already. */
  kind?: 'danger' | 'success';
  /** "small" stands in rows and on cards, "large" ends a page, a form or a dialog. */
  size?: 'small' | 'medium' | 'large';
  /** Shows a spinner; the button is then disabled unless `disabled` says otherwise. */
  loading?: boolean;
  disabled?: boolean;
  /** Something is still missing; a press may say what. */
  pale?: boolean;
  /** Can't be pressed because all is done already; unlike a disabled button it keeps its colour. */
  done?: boolean;
  icon?: ReactNode;
  iconPosition?: 'left' | 'right';
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the title's own style as a whole. */
  titleStyle?: StyleProp<TextStyle>;
}

export function UIButton({
  text = '',
  title = text,
  type = 'primary',
  kind,
  size = 'medium',
  loading = false,
  pale = false,
  done = false,
  disabled = loading || done,
  icon,
  iconPosition = 'left',
  containerStyle,
  buttonStyle,
  textStyle,
  titleStyle,
  ...pressable
}: UIButtonProps) {
  const outline = type === 'outline';
  return (
    <View
      style={[
        styles.container,
        styles[size],
        outline && styles.outline,
        containerStyle,
        type === 'secondary' && styles.secondary,
        kind && styles[kind],
        pale ? styles.pale : disabled && !loading && !done && styles.disabled,
      ]}
      // Or the touch would go through a disabled button to what lies beneath, and so close a dialog.
      onStartShouldSetResponderCapture={() => disabled}
    >
      <Pressable
        role="button"
        // Some callers still use the older name, which an `aria-label` would hide.
        aria-label={pressable.accessibilityLabel ?? title}
        aria-busy={loading}
        disabled={disabled}
        style={({ pressed }) => [styles.button, buttonStyle, pressed && styles.pressed]}
        {...pressable}
      >
        {loading ? (
          <ActivityIndicator color={outline ? Colors.labelColor : Colors.white} />
        ) : (
          <>
            {iconPosition === 'left' && icon}
            <Text
              style={
                titleStyle ?? [
                  styles.title,
                  size === 'small' && styles.smallTitle,
                  outline && styles.outlineTitle,
                  pale && styles.paleTitle,
                  textStyle,
                ]
              }
            >
              {title}
            </Text>
            {iconPosition === 'right' && icon}
          </>
        )}
      </Pressable>
    </View>
  );
}
