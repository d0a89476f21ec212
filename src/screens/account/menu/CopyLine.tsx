import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';

import { copyText } from '@/platform/clipboard';
import { Colors, Fonts, Texts } from '@/theme';
import { successToast } from '@/utils/toasts';

interface CopyLineProps {
  caption: string;
  text: string;
  color: string;
  copied: string;
}

/** A code that the user may need elsewhere: a press puts it on the clipboard. */
export function CopyLine({ caption, text, color, copied }: CopyLineProps) {
  const copy = async () => {
    await copyText(text);
    successToast(copied);
  };
  return (
    <Pressable
      role="button"
      aria-label={`${caption} ${text}`}
      style={styles.line}
      hitSlop={8}
      onPress={() => copy().catch(console.warn)}
    >
      <Text style={styles.caption}>
        {caption} <Text style={[styles.text, { color }]}>{text}</Text>
      </Text>
      <Ionicons name="copy-outline" size={16} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  caption: { ...Texts.text, color: Colors.lightText },
  text: { ...Fonts.fontMedium, textDecorationLine: 'underline' },
});
