import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Colors } from '@/theme';

import { sliderControl, snap } from './range';

interface StarRatingProps {
  /** What is rated, for screen readers. */
  label: string;
  /** From 0, which is not rated, to 5 in halves. */
  value?: number;
  onChange: (value: number) => void;
}

const STAR = 36;
const scale = { minimum: 0, maximum: 5, step: 0.5 };
const within = (stars: number) => snap(stars, scale, 0.5, 5);

/** Five stars to tap, or to swipe along. */
export function StarRating({ label, value = 0, onChange }: StarRatingProps) {
  // Only letting go decides: a finger that scrolls the page may begin on a star.
  const [beneath, setBeneath] = useState<number>();
  const shown = beneath ?? value;
  /** A touch anywhere in the first half of a star gives that half. */
  const starsAt = ({ nativeEvent }: GestureResponderEvent) => within(nativeEvent.locationX / STAR + 0.25);

  return (
    <View
      {...sliderControl({ label, value, scale, lowest: 0.5, highest: 5, onChange })}
      style={styles.stars}
      onStartShouldSetResponder={() => true}
      onResponderMove={(event) => setBeneath(starsAt(event))}
      onResponderRelease={(event) => {
        setBeneath(undefined);
        onChange(starsAt(event));
      }}
      onResponderTerminate={() => setBeneath(undefined)}
    >
      {[1, 2, 3, 4, 5].map((star) => (
        // The place of a touch is told from the element that it hits, which has to be the row.
        <View key={star} pointerEvents="none">
          <Ionicons
            name={shown >= star ? 'star' : shown >= star - 0.5 ? 'star-half' : 'star-outline'}
            size={STAR}
            color={Colors.yellow}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ stars: { flexDirection: 'row', alignSelf: 'center', height: 44 } });
