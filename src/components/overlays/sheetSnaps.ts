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

export interface Touch {
  pageX: number;
  pageY: number;
}

/**
 * Whether a finger on a sheet's contents moves the sheet. Movements sideways belong to the contents, and so do those
 * that scroll them: up while the sheet is `full`, and down until they are back at their `top`.
 */
export function pullsSheet(from: Touch, to: Touch, full: boolean, top: boolean) {
  const down = to.pageY - from.pageY;
  const isUpright = Math.abs(down) > 4 && Math.abs(down) > Math.abs(to.pageX - from.pageX);
  return isUpright && (!full || (top && down > 0));
}
