import { Pressable, StyleSheet, View } from 'react-native';

import { useFootBar } from '@/components/page/floating';
import { Colors, GlobalStyle } from '@/theme';

interface ShutterProps {
  label: string;
  /** A recording runs, which the button ends. */
  stops?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function Shutter({ label, stops = false, disabled, onPress }: ShutterProps) {
  const { style, onLayout } = useFootBar(20);
  return (
    <View style={[styles.bar, style]} onLayout={onLayout}>
      <Pressable
        role="button"
        aria-label={label}
        disabled={disabled}
        style={({ pressed }) => [styles.ring, pressed && styles.pressed]}
        onPress={onPress}
      >
        <View style={GlobalStyle.captureBtnInner}>{stops && <View style={styles.square} />}</View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', padding: 20 },
  ring: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.7 },
  square: { width: 20, height: 20, borderRadius: 3, backgroundColor: Colors.white },
});
