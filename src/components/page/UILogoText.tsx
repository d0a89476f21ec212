import { Pressable, StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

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

const styles = StyleSheet.create({
  text: { ...Fonts.fontBold, ...Fonts.h6, color: Colors.black },
});
