/*
 * Draws a row of options as pressable buttons and passes the pressed option's value to `onChange`.
 * It keeps no choice of its own, so the mark moves only once the caller hands back a new `value`.
 * The `look` picks the styles and also the roles: "tabs" and "chips" are announced as tabs, other
 * looks as radio buttons.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, View, type LayoutRectangle, type StyleProp, type ViewStyle } from 'react-native';

import { choiceKeys } from '@/platform/keys';

import { looks, styles } from './ChoiceButtons.styles';

export interface ChoiceButtonsProps<Value> {
  /** An icon stands above its text, in the text's colour. */
  options: readonly {
    /**
     * Must differ from the others as text too, since `String(value)` is the button's key: 1 and
     * "1" would clash.
     */
    value: Value;
    text: string;
    disabled?: boolean;
    icon?: (color: string) => ReactNode;
  }[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  look?: keyof typeof looks;
  /** The question that the buttons answer, for screen readers. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Tells where each button stands in the row. */
  onButtonLayout?: (value: Value, layout: LayoutRectangle) => void;
}

/** Two or more buttons side by side, the chosen one marked. */
export function ChoiceButtons<Value extends string | number | boolean>(props: ChoiceButtonsProps<Value>) {
  const { options, value, onChange, look = 'buttons', label, disabled, style, onButtonLayout } = props;
  const { row, button, text, chosenButton, chosenText } = looks[look];
  const isTabs = look === 'tabs' || look === 'chips';

  return (
    <View role={isTabs ? 'tablist' : 'radiogroup'} aria-label={label} style={[styles.row, row, style]}>
      {options.map((option) => {
        const chosen = option.value === value;
        // Either flag stops the press, but only the option's own adds the disabled style.
        const locked = disabled || option.disabled;
        // `choiceKeys` gets this same function, so the lock is tested in here and not left to the
        // `disabled` of `Pressable`. Pressing the chosen button calls `onChange` again.
        const choose = () => !locked && onChange(option.value);
        return (
          <Pressable
            key={String(option.value)}
            role={isTabs ? 'tab' : 'radio'}
            aria-selected={isTabs ? chosen : undefined}
            aria-checked={isTabs ? undefined : chosen}
            disabled={locked}
            style={[styles.button, button, chosen && chosenButton, option.disabled && styles.disabled]}
            onPress={choose}
            onLayout={({ nativeEvent }) => onButtonLayout?.(option.value, nativeEvent.layout)}
            {...choiceKeys(choose, !isTabs)}
          >
            {option.icon?.(chosen ? chosenText.color : text.color)}
            <Text style={[styles.text, text, chosen && chosenText]}>{option.text}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}
