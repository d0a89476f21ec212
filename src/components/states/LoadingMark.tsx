import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';

import { nativeDriver } from '@/platform/nativeDriver';
import { Colors } from '@/theme';

/** Fades in late, so that a quick answer doesn't make the screen flicker. */
export function LoadingMark() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: 150,
      duration: 200,
      useNativeDriver: nativeDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  return (
    <Animated.View style={[styles.box, { opacity }]}>
      <ActivityIndicator size="large" color={Colors.primary_Color} accessibilityLabel="Loading" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
