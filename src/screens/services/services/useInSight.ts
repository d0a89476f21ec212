import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** What is left free beside it, so that its neighbour shows too. */
const MARGIN = 60;

/** Brings the chosen one of a row into sight, whoever has chosen it. */
export function useInSight(chosen: number) {
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  const show = (index: number) => {
    const x = places.current[index];
    if (x !== undefined) row.current?.scrollTo({ x: Math.max(0, x - MARGIN), animated: false });
  };
  const follow = useEffectEvent(show);
  useEffect(() => follow(chosen), [chosen]);

  return {
    row,
    placeOf: (index: number) => (event: LayoutChangeEvent) => {
      places.current[index] = event.nativeEvent.layout.x;
      if (index === chosen) show(index);
    },
  };
}
