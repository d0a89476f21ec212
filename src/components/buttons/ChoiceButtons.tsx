import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { choiceKeys } from '@/platform/keys';

import { looks, styles } from './ChoiceButtons.styles';

export interface ChoiceButtonsProps<Value> {
  options: readonly { value: Value; text: string; disabled?: boolean }[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  look?: keyof typeof looks;
  /** The question that the buttons answer, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Two or more buttons side by side, the chosen one marked. */
export function ChoiceButtons<Value extends string | number | boolean>(props: ChoiceButtonsProps<Value>) {
  const { options, value, onChange, look = 'buttons', label, style } = props;
  const { row, button, text, chosenButton, chosenText } = looks[look];
  const isTabs = look !== 'buttons';

  return (
    <View role={isTabs ? 'tablist' : 'radiogroup'} aria-label={label} style={[styles.row, row, style]}>
      {options.map((option) => {
        const chosen = option.value === value;
        const choose = () => !option.disabled && onChange(option.value);
        return (
          <Pressable
            key={String(option.value)}
            role={isTabs ? 'tab' : 'radio'}
            aria-selected={isTabs ? chosen : undefined}
            aria-checked={isTabs ? undefined : chosen}
            disabled={option.disabled}
            style={[styles.button, button, chosen && chosenButton, option.disabled && styles.disabled]}
            onPress={choose}
            {...choiceKeys(choose, !isTabs)}
          >
            <Text style={[styles.text, text, chosen && chosenText]}>{option.text}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}
