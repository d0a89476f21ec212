import { useState } from 'react';

/** Which of `count` list positions something extra follows: one in `spacing`, each at most once, in random order. */
export function generateRandomIndices(count: number, spacing: number): number[] {
  const positions = new Set<number>();
  const target = Math.floor(count / spacing);
  while (positions.size < target) positions.add(Math.floor(Math.random() * count));
  return [...positions];
}

/** After which cars a banner stands: drawn anew whenever their number changes. */
export function useBannerPlaces(carCount: number): Set<number> {
  const draw = () => ({ carCount, places: new Set(generateRandomIndices(carCount, 5)) });
  const [drawn, setDrawn] = useState(draw);
  if (drawn.carCount !== carCount) setDrawn(draw());
  return drawn.places;
}
