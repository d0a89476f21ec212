import { Pressable, Text, type StyleProp, type TextStyle } from 'react-native';

import { styles } from './UILogoText.styles';

interface UILogoTextProps {
  text?: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

export function UILogoText({ text = 'vantrel', onPress, textStyle }: UILogoTextProps) {
  return (
    <Pressable role="button" onPress={onPress}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </Pressable>
  );
}
