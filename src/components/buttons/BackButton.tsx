import Ionicons from '@expo/vector-icons/Ionicons';
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Shadows } from '@/theme';

/** Lies over the pictures. */
export function BackButton() {
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <Pressable role="button" aria-label="Back" style={[styles.button, { top: top + 10 }]} onPress={goBack}>
      <Ionicons name="chevron-back" size={24} color={Colors.black} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 12,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
});
