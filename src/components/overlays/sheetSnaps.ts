/** A height in points or a share of the screen. 1 or less means closed. */
export type SnapPoint = number | `${number}%`;

export function snapHeight(point: SnapPoint, available: number): number {
  const height = typeof point === 'number' ? point : (available * parseFloat(point)) / 100;
  return height <= 1 ? 0 : Math.min(height, available);
}

/** A shorter drag was a slip of the finger. */
const SLIP = 30;

/** Where a sheet goes when its handle is let go: on to the next height in the direction of the drag. */
export function settle(heights: number[], from: number, to: number): number {
  if (Math.abs(to - from) < SLIP) return from;
  return to > from
    ? Math.min(...heights.filter((height) => height >= to), Math.max(...heights))
    : Math.max(...heights.filter((height) => height <= to), 0);
}
