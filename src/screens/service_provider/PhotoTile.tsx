import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

interface PhotoTileProps {
  title: string;
  /** Whether there is one already. */
  text?: string;
  onPress: () => void;
}

/** A large tile to take or pick a photo with: wet hands hit it too. */
export const PhotoTile = ({ title, text, onPress }: PhotoTileProps) => (
  <Pressable
    role="button"
    aria-label={text ? `${title}, ${text}` : title}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Ionicons name="camera" size={28} color={Colors.labelColor} />
    <Text style={styles.title}>{title}</Text>
    {text && <Text style={styles.text}>{text}</Text>}
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 104,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.6 },
  title: { ...Texts.text, ...Fonts.fontSemiBold, textAlign: 'center', color: Colors.labelColor },
  text: { ...Texts.caption, color: Colors.lightText },
});
