import { useEffect, useRef } from 'react';

import { addressAt, type MapAddress } from '@/api/places';
import type { Query } from '@/api/request';
import type { MapRegion } from '@/platform/heavy/map/MapView';

/** A place as a map's search field shows it; `data` is missing in the middle of nowhere, and while nobody has chosen. */
export interface PickedAddress {
  data: MapAddress | null;
  text: string;
}

/** The place that is picked: whoever has typed on means another one. */
export const pickedPlace = ({ data, text }: PickedAddress) =>
  data?.formatted_address === text ? data : null;

interface Options {
  /** After so many milliseconds the region is handed on without its address, which may follow. */
  patience?: number;
}

/**
 * For a map's `onSettle`: finds the address of its centre before it hands the region on; undefined when the service
 * fails. Only the region where the map stands now counts, and none once the screen has gone. `onAddress` still sees what
 * the search field said when the map came to rest: what was typed since has the last word.
 */
export function useMapAddress(
  narrowedBy: Query,
  onAddress: (address: PickedAddress | undefined, region: MapRegion) => void,
  { patience }: Options = {},
) {
  const newest = useRef<object>(undefined);
  useEffect(() => () => void (newest.current = undefined), []);

  return async (region: MapRegion) => {
    const mine = {};
    newest.current = mine;
    const handOn = (address?: PickedAddress) => {
      if (newest.current === mine) onAddress(address, region);
    };
    const timer = patience && setTimeout(handOn, patience);
    const address = await addressAt(region, narrowedBy).then(
      (data) => ({ data: data ?? null, text: data?.formatted_address ?? 'Unknown Location' }),
      () => undefined,
    );
    clearTimeout(timer);
    handOn(address);
  };
}
