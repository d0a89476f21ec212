/*
 * Draws underlined blue text that runs `onPress` on a press and, through `onKeys`, on Enter. The
 * caller's `style` comes last and can override both colour and line.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

import { onKeys } from '@/platform/keys';
import { Colors } from '@/theme';

interface TextLinkProps extends TextProps {
  children: string;
  onPress: () => void;
}

/** A link within a line of text. */
export const TextLink = ({ style, onPress, ...text }: TextLinkProps) => (
  <Text
    role="link"
    style={[styles.link, style]}
    onPress={onPress}
    {...onKeys({ Enter: onPress })}
    {...text}
  />
);

const styles = StyleSheet.create({
  link: { color: Colors.blue, textDecorationLine: 'underline' },
});
