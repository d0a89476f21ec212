import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { nativeDriver } from '@/platform/nativeDriver';
import { Colors, Shadows } from '@/theme';

/** A small card with a turning ring, for work that the user waits for. */
export function MinimalistLoader({ label = 'Loading' }: { label?: string }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turns = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    turns.start();
    return () => turns.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View role="progressbar" aria-label={label} style={styles.card}>
      <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.floating },
  ring: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 4,
    borderStyle: 'dashed',
    borderColor: Colors.secondary_dark,
  },
});
