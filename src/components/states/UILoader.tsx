import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { CAR_LOADING } from '@/assets';
import { nativeDriver } from '@/platform/nativeDriver';
import { Colors, Fonts } from '@/theme';

import { Image } from '../media/Image';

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

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  box: { width: 800, height: 500, top: -120, borderRadius: 200, overflow: 'hidden' },
  car: { width: '100%', height: '100%' },
  title: {
    ...Fonts.fontMedium,
    ...Fonts.medium,
    position: 'absolute',
    top: '50%',
    width: '100%',
    paddingHorizontal: '10%',
    textAlign: 'center',
    color: Colors.gray,
  },
});
