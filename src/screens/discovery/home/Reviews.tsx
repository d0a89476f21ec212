/*
 * Shows customer reviews as coloured cards in a carousel, under a heading with two arrow buttons.
 * The carousel moves itself: an arrow asks it through its handle to show another index, and it
 * reports the index on view through `onChange`. That report sets `shown`, from which the next
 * arrow press counts.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import { DotCarousel, type CarouselHandle } from '@/components/media/DotCarousel';
import { Colors } from '@/theme';

import { reviews } from './customerReviews';
import { styles } from './Reviews.styles';

/**
 * `as const` keeps each icon name a literal, which the typed `name` of `Ionicons` needs. The
 * labels also serve as React keys, so they must differ.
 */
const arrows = [
  { label: 'Previous review', icon: 'arrow-back', step: -1 },
  { label: 'Next review', icon: 'arrow-forward', step: 1 },
] as const;

export function Reviews() {
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselHandle>(null);
  const [shown, setShown] = useState(0);
  // Adding the length before the remainder wraps both ends: with four reviews, back from 0 gives
  // (0 - 1 + 4) % 4 = 3, and on from 3 gives (3 + 1 + 4) % 4 = 0. Without it, the first case would
  // be -1.
  const move = (step: number) => carousel.current?.show((shown + step + reviews.length) % reviews.length);

  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          Happy Customers
        </Text>
        {arrows.map(({ label, icon, step }) => (
          <Pressable
            key={label}
            role="button"
            aria-label={label}
            hitSlop={6}
            style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
            onPress={() => move(step)}
          >
            <Ionicons name={icon} size={18} color={Colors.labelColor} />
          </Pressable>
        ))}
      </View>
      <DotCarousel
        ref={carousel}
        items={reviews}
        width={width - 20}
        onChange={setShown}
        renderItem={({ customer, car, text, color }) => (
          <View style={[styles.card, { backgroundColor: color }]}>
            <Text style={styles.customer}>{customer}</Text>
            <Text style={styles.car}>{car}</Text>
            <Text style={styles.text}>“{text}”</Text>
          </View>
        )}
      />
    </View>
  );
}
