import { useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import { onKeys } from '@/platform/keys';

import { position, snap, type Scale } from './range';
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
  const grabbed = useRef({ pageX: 0, value: 0 });

  function dragged({ nativeEvent }: GestureResponderEvent) {
    const share = trackWidth > 0 ? (nativeEvent.pageX - grabbed.current.pageX) / trackWidth : 0;
    return snap(grabbed.current.value + share * (scale.maximum - scale.minimum), scale, lowest, highest);
  }
  const raise = () => onDone(snap(value + scale.step, scale, lowest, highest));
  const lower = () => onDone(snap(value - scale.step, scale, lowest, highest));

  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={lowest}
      aria-valuemax={highest}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        nativeEvent.actionName === 'increment' ? raise() : lower()
      }
      {...onKeys({ ArrowRight: raise, ArrowUp: raise, ArrowLeft: lower, ArrowDown: lower })}
      style={[styles.thumbArea, { left: `${position(value, scale) * 100}%` }, onTop && styles.onTop]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => (grabbed.current = { pageX: nativeEvent.pageX, value })}
      onResponderMove={(event) => onMove(dragged(event))}
      onResponderRelease={(event) => onDone(dragged(event))}
      onResponderTerminate={onCancel}
    >
      <View style={[styles.thumb, color ? { backgroundColor: color } : null]} />
    </View>
  );
}
