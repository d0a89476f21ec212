export interface Point {
  x: number;
  y: number;
}

type Size = Record<'width' | 'height', number>;

const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** Within the window, also after it has got smaller. */
export const inWindow = ({ x, y }: Point, window: Size): Point => ({
  x: clamp(x, window.width - 50),
  y: clamp(y, window.height - 50),
});

/** Where a dropped bubble comes to rest; when it fell onto the lower edge, back where it was. */
export function settle(dropped: Point, resting: Point, window: Size): Point {
  const place = inWindow(dropped, window);
  return place.y > window.height - 60 ? resting : place;
}
