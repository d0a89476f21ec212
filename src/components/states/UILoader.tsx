import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Text, View } from 'react-native';

import { CAR_LOADING } from '@/assets';
import { nativeDriver } from '@/platform/nativeDriver';

import { styles } from './UILoader.styles';

/** Covers its parent while a screen's first data load. */
export function UILoader({ title }: { title?: string }) {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const beat = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      });
    const beats = Animated.loop(Animated.sequence([beat(1), beat(0)]));
    beats.start();
    return () => beats.stop();
  }, [pulse]);

  const scale = pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.22, 0.25, 0.25] });
  const opacity = pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.8, 0.9, 1] });
  return (
    <View accessible role="progressbar" aria-label={title ?? 'Loading'} style={styles.cover}>
      <Animated.View style={[styles.box, { opacity, transform: [{ scale }] }]}>
        <Image source={CAR_LOADING} style={styles.car} />
      </Animated.View>
      {title ? <Text style={styles.title}>{title}</Text> : null}
    </View>
  );
}
