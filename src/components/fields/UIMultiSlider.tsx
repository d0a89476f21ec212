import { useState, type Ref } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { formatCurrency } from '@/utils/format';

import { position } from './range';
import { SliderThumb } from './SliderThumb';
import { styles } from './UIMultiSlider.styles';

type Range = [low: number, high: number];

interface UIMultiSliderProps {
  ref?: Ref<View>;
  value?: Range;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  /** See `Scale`. */
  dragStep?: number;
  /** Called with the new pair when a thumb is let go. */
  onSlidingComplete?: (value: Range) => void;
  /** Writes the labels as amounts. */
  showDollar?: boolean;
  /** Adds "km" to the labels. */
  showMi?: boolean;
  thumbTintColor?: string;
  minimumTrackTintColor?: string;
  trackStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function UIMultiSlider({
  ref,
  value = [0, 0],
  minimumValue = 0,
  maximumValue = 1000,
  step = 10,
  dragStep,
  onSlidingComplete,
  showDollar = false,
  showMi = false,
  thumbTintColor,
  minimumTrackTintColor,
  trackStyle,
  containerStyle,
}: UIMultiSliderProps) {
  const [dragged, setDragged] = useState<Range>();
  const [trackWidth, setTrackWidth] = useState(0);
  const [low, high] = dragged ?? value;
  const scale = { minimum: minimumValue, maximum: maximumValue, step, dragStep };
  const label = (end: number) => `${showDollar ? formatCurrency(end) : end} ${showMi ? 'km' : ''} `;

  const thumb = {
    scale,
    trackWidth,
    color: thumbTintColor,
    onCancel: () => setDragged(undefined),
  };
  const done = (range: Range) => {
    setDragged(undefined);
    onSlidingComplete?.(range);
  };

  return (
    <View ref={ref} style={[styles.row, containerStyle]}>
      <Text style={styles.label}>{label(low)}</Text>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}>
        <View style={[styles.track, trackStyle]} />
        <View
          style={[
            styles.track,
            trackStyle,
            styles.chosen,
            minimumTrackTintColor ? { backgroundColor: minimumTrackTintColor } : null,
            { left: `${position(low, scale) * 100}%`, right: `${100 - position(high, scale) * 100}%` },
          ]}
        />
        <SliderThumb
          {...thumb}
          label="Lowest"
          value={low}
          lowest={minimumValue}
          highest={high}
          // Where both thumbs stand at the upper end, only this one can move.
          onTop={position(low, scale) > 0.5}
          onMove={(moved) => setDragged([moved, high])}
          onDone={(moved) => done([moved, high])}
        />
        <SliderThumb
          {...thumb}
          label="Highest"
          value={high}
          lowest={low}
          highest={maximumValue}
          onMove={(moved) => setDragged([low, moved])}
          onDone={(moved) => done([low, moved])}
        />
      </View>
      <Text style={styles.label}>{label(high)}</Text>
    </View>
  );
}
