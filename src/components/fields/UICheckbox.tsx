import Ionicons from '@expo/vector-icons/Ionicons';
import {
  Pressable,
  Text,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/theme';
import { onKeys } from '@/platform/keys';

import { styles } from './UICheckbox.styles';

interface UICheckboxProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  /** "mixed" stands for several things of which some are ticked. */
  checked?: boolean | 'mixed';
  onPress?: () => void;
  /** Without one it needs an `aria-label`. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function UICheckbox({
  checked = false,
  onPress = () => {},
  title = '',
  titleStyle,
  containerStyle,
  ...pressable
}: UICheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      aria-label={title || undefined}
      style={[styles.row, pressable.disabled && styles.disabled, containerStyle]}
      onPress={onPress}
      {...(pressable.disabled ? null : onKeys({ ' ': onPress }))}
      {...pressable}
    >
      <View style={styles.box}>
        <Ionicons
          name={checked === true ? 'checkbox' : 'square-outline'}
          size={24}
          color={Colors.primary_Color}
        />
        {checked === 'mixed' && <View style={styles.minus} />}
      </View>
      {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
    </Pressable>
  );
}
