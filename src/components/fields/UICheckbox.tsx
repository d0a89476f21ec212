import Ionicons from '@expo/vector-icons/Ionicons';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { onKeys } from '@/platform/keys';
import { Colors, Fonts } from '@/theme';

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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  box: { alignItems: 'center', justifyContent: 'center' },
  minus: { position: 'absolute', width: 10, height: 2.5, backgroundColor: Colors.primary_Color },
  disabled: { opacity: 0.5 },
  title: { ...Fonts.fontSemiBold, ...Fonts.sub, flexShrink: 1, marginLeft: 10, color: Colors.black },
});
