/*
 * Draws an eye, open while the text is shown, and leaves that state to the caller. The label names
 * what a press will do, not the present state.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable } from 'react-native';

interface EyeButtonProps {
  shown: boolean;
  size: number;
  color: string;
  onPress: () => void;
}

/** Shows or hides the text of a password field. */
export function EyeButton({ shown, size, color, onPress }: EyeButtonProps) {
  return (
    <Pressable role="button" aria-label={shown ? 'Hide text' : 'Show text'} hitSlop={12} onPress={onPress}>
      <Ionicons name={shown ? 'eye' : 'eye-off'} size={size} color={color} />
    </Pressable>
  );
}
