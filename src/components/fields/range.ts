export interface Scale {
  minimum: number;
  maximum: number;
  step: number;
}

/** Where a value lies on the track, from 0 to 1. */
export const position = (value: number, { minimum, maximum }: Scale) =>
  maximum > minimum ? Math.min(1, Math.max(0, (value - minimum) / (maximum - minimum))) : 0;

/** The step nearest to a value, within bounds that need not lie on a step themselves. */
export function snap(value: number, { minimum, step }: Scale, lowest: number, highest: number): number {
  if (value >= highest) return highest;
  const stepped = minimum + Math.round((value - minimum) / step) * step;
  return Math.min(highest, Math.max(lowest, Number(stepped.toFixed(6)))); // 0.1 × 3 is 0.30000000000000004
}
