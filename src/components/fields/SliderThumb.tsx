import { useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import { mouseDrags } from '@/platform/ownDrags';

import { position, sliderControl, valueAt, type Scale } from './range';
import { styles } from './UIMultiSlider.styles';

interface SliderThumbProps {
  label: string;
  value: number;
  scale: Scale;
  /** How far it may go: a thumb can't pass its neighbour. */
  lowest: number;
  highest: number;
  trackWidth: number;
  color?: string;
  onTop?: boolean;
  onMove: (value: number) => void;
  /** Let go, or moved by a key. */
  onDone: (value: number) => void;
  onCancel: () => void;
}

export function SliderThumb(props: SliderThumbProps) {
  const { label, value, scale, lowest, highest, trackWidth, color, onTop, onMove, onDone, onCancel } = props;
  const grabbed = useRef({ pageX: 0, value });

  function dragged({ nativeEvent }: GestureResponderEvent) {
    const { pageX, value: start } = grabbed.current;
    if (nativeEvent.pageX === pageX || trackWidth === 0) return start;
    const place = position(start, scale) + (nativeEvent.pageX - pageX) / trackWidth;
    return valueAt(place, scale, lowest, highest);
  }

  return (
    <View
      {...sliderControl({ label, value, scale, lowest, highest, onChange: onDone })}
      {...mouseDrags}
      style={[styles.thumbArea, { left: `${position(value, scale) * 100}%` }, onTop && styles.onTop]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        grabbed.current = { pageX: nativeEvent.pageX, value };
        return true; // or a list around it would take the drag, once it goes up or down
      }}
      onResponderMove={(event) => onMove(dragged(event))}
      onResponderRelease={(event) => onDone(dragged(event))}
      onResponderTerminate={onCancel}
    >
      <View style={[styles.thumb, color ? { backgroundColor: color } : null]} />
    </View>
  );
}
