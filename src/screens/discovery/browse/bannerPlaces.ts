import { useState } from 'react';

import { banners, type Banner } from './banners';

/** Which of `count` list positions something extra follows: one in `spacing`, each at most once, in random order. */
export function generateRandomIndices(count: number, spacing: number): number[] {
  const positions = new Set<number>();
  const target = Math.floor(count / spacing);
  while (positions.size < target) positions.add(Math.floor(Math.random() * count));
  return [...positions];
}

const anyBanner = () => banners[Math.floor(Math.random() * banners.length)] ?? banners[0];

/** After which cars a banner stands, and which: drawn anew whenever their number changes. */
export function useBannerPlaces(carCount: number): Map<number, Banner> {
  const draw = () => ({
    carCount,
    places: new Map(generateRandomIndices(carCount, 5).map((place) => [place, anyBanner()])),
  });
  const [drawn, setDrawn] = useState(draw);
  if (drawn.carCount !== carCount) setDrawn(draw());
  return drawn.places;
}
