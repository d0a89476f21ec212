import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, useWindowDimensions, type ScrollView } from 'react-native';

import { afterAnswer, afterScroll, type Journey } from './strip';

interface Hit {
  _id: string;
}

const idsOf = (hits: Hit[]) => hits.map(({ _id }) => _id);

export type CardStrip<Item extends Hit> = ReturnType<typeof useCardStrip<Item>>;

/**
 * Keeps the cards below a map in step with its markers. `onCentre` hears which hit the user has brought into the
 * centre, by a swipe or with `show`. New hits never call it: the map would answer each search with another one.
 */
export function useCardStrip<Item extends Hit>(hits: Item[], onCentre: (hit: Item) => void) {
  const { width } = useWindowDimensions();
  const step = 0.8 * width + 20;
  const list = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const scrolledTo = useRef(0);
  const journey = useRef<Journey>(undefined);

  const [centre, setCentre] = useState<{ hits: Item[]; id?: string; shift?: number; before?: number }>({
    hits,
    id: hits[0]?._id,
    shift: 0,
  });
  if (centre.hits !== hits) {
    setCentre({ hits, ...afterAnswer(centre.id, idsOf(centre.hits), idsOf(hits)) });
  }
  const index = hits.findIndex(({ _id }) => _id === centre.id);

  function send(target: number, animated: boolean) {
    const goesTo = journey.current?.offset ?? scrolledTo.current;
    if (Math.abs(target - goesTo) < 1) return;
    journey.current = { offset: target, distance: Infinity };
    list.current?.scrollTo({ x: target, animated });
  }
  const followHits = useEffectEvent(() => {
    const { shift } = centre;
    // A jump in the middle of a journey would end beside its target.
    if (journey.current) send(Math.max(index, 0) * step, true);
    // A finger on the strip keeps its card where it holds it.
    else send(shift === undefined ? 0 : scrolledTo.current + shift * step, false);
  });
  useLayoutEffect(() => followHits(), [hits]);

  function bringToCentre(id?: string) {
    const hit = hits.find(({ _id }) => _id === id);
    if (!hit || id === centre.id) return;
    setCentre({ hits, id, shift: 0, before: index });
    onCentre(hit);
  }

  return {
    hits,
    step,
    /** How far the strip has scrolled, for what moves with it. */
    offset,
    list,
    /** Of the card in the centre; -1 without hits. */
    index,
    /** Whether a card can be seen now or soon: the others need no content. Those on the way fly past. */
    isNear: (place: number) =>
      Math.abs(place - index) <= 3 || Math.abs(place - (centre.before ?? index)) <= 1,
    /** A finger ends every journey. */
    onTouch: () => void (journey.current = undefined),
    onScroll: (x: number) => {
      offset.setValue(x);
      scrolledTo.current = x;
      const next = afterScroll({ id: centre.id, journey: journey.current }, x, idsOf(hits), step);
      journey.current = next.journey;
      bringToCentre(next.id);
    },
    show: (wanted: number) => {
      send(wanted * step, true);
      bringToCentre(hits[wanted]?._id);
    },
  };
}
