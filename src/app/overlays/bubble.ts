export interface Point {
  x: number;
  y: number;
}

const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** Where a dropped bubble comes to rest: within the window, or back where it was when it fell onto the lower edge. */
export function settle(dropped: Point, resting: Point, window: { width: number; height: number }): Point {
  const y = clamp(dropped.y, window.height - 50);
  return y > window.height - 60 ? resting : { x: clamp(dropped.x, window.width - 50), y };
}
