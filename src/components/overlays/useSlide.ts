import { useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native';

import { settle } from './sheetSnaps';

interface SlideSettings {
  /** Where the sheet may rest. A drag below the lowest leads to `lowest`. */
  heights: number[];
  lowest?: number;
  tallest: number;
  /** Let go, the sheet slides to the height given here. */
  onDrop: (height: number) => void;
}

/** A finger never rests quite still: a press that moved less is a tap. */
export const STILL = 5;

/** The height of a sheet, which a drag changes: how every sheet slides. */
export function useSlide({ heights, lowest = 0, tallest, onDrop }: SlideSettings) {
  const [height] = useState(() => new Animated.Value(lowest));
  /** Where it stands or is sliding to. */
  const target = useRef(lowest);
  const grabbedAt = useRef(0);
  const grabbedFrom = useRef(0);
  /** Lower than its target where the sheet has less to show. */
  const drawn = useRef(Infinity);

  function slideTo(to: number, onEnd?: () => void) {
    target.current = to;
    Animated.timing(height, {
      toValue: to,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start(onEnd);
  }

  const dragged = ({ nativeEvent }: GestureResponderEvent, from: number) =>
    Math.min(tallest, Math.max(lowest, from + grabbedAt.current - nativeEvent.pageY));

  /** For a view that a finger drags it by; `onTap` hears of presses that didn't move it. */
  const drag = (onTap?: () => void) => ({
    onResponderTerminationRequest: () => false,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      grabbedFrom.current = Math.min(target.current, drawn.current);
      grabbedAt.current = nativeEvent.pageY;
      return true; // or a list around it would take the drag
    },
    onResponderMove: (event: GestureResponderEvent) => height.setValue(dragged(event, grabbedFrom.current)),
    onResponderRelease: (event: GestureResponderEvent) => {
      if (onTap && Math.abs(event.nativeEvent.pageY - grabbedAt.current) < STILL) onTap();
      else onDrop(Math.max(lowest, settle(heights, target.current, dragged(event, target.current))));
    },
    onResponderTerminate: () => slideTo(target.current),
  });

  /** For a sheet that is only as high as its contents. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    drawn.current = nativeEvent.layout.height;
  };

  return { height, target, slideTo, drag, onLayout };
}
