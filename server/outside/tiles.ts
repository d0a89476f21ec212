/*
 * Draws one map tile as SVG text. `tile` asks `projection` for the conversion between degrees and
 * this tile's pixels, then stacks sea, land, roads, lakes and names, choosing the layers by zoom.
 * Shapes are fixed in degrees and each tile draws them shifted by its own position, so
 * neighbouring tiles join without knowing of each other. That holds only while nothing but the
 * projection and the choice of what is near depends on the tile.
 */
import { nearHome, acrossTown, baner, kothrud } from '../seeds/places';
import type { Point } from '../search/geo';
import { places } from './places';

const TILE = 256;
const colours = {
  land: '#f9f5ed',
  water: '#aee0f4',
  road: '#f5f5f5',
  edge: '#c9c9c9',
  street: '#ffffff',
  text: '#878787',
};

type Spot = readonly [lat: number, lon: number];

/** The sea around India, roughly: along its coast from west to east, then back through the ocean. */
// prettier-ignore
const sea: Spot[] = [
  [25.2, 57], [25.3, 62], [24.8, 66.7], [22.3, 69], [20.8, 70.9], [22.2, 72.4], [19.3, 72.78], [18.9, 72.79],
  [15.5, 73.7], [12.8, 74.8], [10, 76.2], [8.1, 77.5], [9.3, 79], [10.3, 79.9], [13.1, 80.3], [15.9, 80.8],
  [17.7, 83.3], [19.8, 85.9], [21.5, 87.2], [21.9, 90], [20.7, 92.4], [16, 94.2], [16.5, 97.3], [10, 98.6],
  [1, 103], [-40, 110], [-40, 45], [12, 51], [17, 55], [22.5, 59.8],
];
const sriLanka: Spot[] = [
  [9.8, 80],
  [8.5, 81.3],
  [6.8, 81.9],
  [5.9, 80.5],
  [7.3, 79.8],
];
/** Each city has a lake at the same place beside it. */
const lakes = places.map(({ lat, lon }): Spot => [lat - 0.011, lon - 0.024]);

/**
 * Each pair of cities is joined once, which makes ten roads for five cities. The middle point is
 * pushed off the straight line to give a bend.
 */
const highways: Spot[][] = places.flatMap(({ lat, lon }, index) =>
  places.slice(index + 1).map((other): Spot[] => [
    [lat, lon],
    [(lat + other.lat) / 2 + 0.5, (lon + other.lon) / 2 + 0.4],
    [other.lat, other.lon],
  ]),
);

/**
 * The part of the address before the first comma serves as the label.
 */
const streets = [...nearHome, acrossTown, baner, kothrud].map(({ place, latitude, longitude }) => ({
  name: place.address.split(',')[0] ?? '',
  spot: [latitude, longitude] as const,
}));

/** From degrees to points on one tile; other tiles get the same shapes, moved, so that they fit together. */
function projection(zoom: number, x: number, y: number) {
  // The width of the whole world in pixels. At zoom 3 it is 2048, so longitude 90 lies at 1536,
  // the left edge of column 6.
  const size = TILE * 2 ** zoom;
  const project = ([lat, lon]: Spot) => {
    // Web Mercator: the equator falls on half of `size`, and y grows southwards. The poles would
    // be infinitely far away, so spots must stay clear of them.
    const sin = Math.sin((lat * Math.PI) / 180);
    return [
      ((lon + 180) / 360) * size - x * TILE,
      (0.5 - Math.log((1 + sin) / (1 - sin)) / (4 * Math.PI)) * size - y * TILE,
    ] as const;
  };
  // The exact inverse of `project`; a change to one needs the same change in the other.
  const degrees = (px: number, py: number): Point => ({
    lon: ((x * TILE + px) / size) * 360 - 180,
    lat: (Math.atan(Math.sinh(Math.PI * (1 - (2 * (y * TILE + py)) / size))) * 180) / Math.PI,
  });
  return { project, degrees };
}

/** Streets run everywhere, this many degrees apart, a little out of true. */
function grid({ project, degrees }: ReturnType<typeof projection>, step: number) {
  // The south-west and north-east corners, as y grows downwards. The 20 extra pixels carry the
  // lines past the edge, so no line ends inside the tile.
  const [from, to] = [degrees(-20, TILE + 20), degrees(TILE + 20, -20)];
  const range = (low: number, high: number) =>
    Array.from(
      { length: Math.ceil(high / step) - Math.floor(low / step) + 1 },
      (_, index) => Math.floor(low / step) + index,
    );
  // Shifts a line by at most 0.18 of a step, so neighbouring lines can't touch. The shift depends
  // on the line numbers alone, which keeps a crossing at the same spot in every tile.
  const bend = (line: number, cross: number) => (line + 0.18 * Math.sin(line * 2.1 + cross)) * step;
  const [rows, columns] = [range(from.lat, to.lat), range(from.lon, to.lon)];
  const path = (spots: Spot[]) => line(spots.map(project));
  // Rows and columns run through the same crossing points. Each path starts with its own `M`, so
  // the joined text is still one valid path.
  return [
    ...rows.map((row) => path(columns.map((column) => [bend(row, column), bend(column, row)]))),
    ...columns.map((column) => path(rows.map((row) => [bend(row, column), bend(column, row)]))),
  ].join('');
}

const line = (points: (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/**
 * The whole net is stroked in the edge colour first and then covered by a narrower stroke, leaving
 * 0.7 pixels of edge on each side and open crossings.
 */
const road = (path: string, width: number, fill: string) =>
  `<g fill="none" stroke-linejoin="round"><path d="${path}" stroke="${colours.edge}" stroke-width="${width + 1.4}"/>
  <path d="${path}" stroke="${fill}" stroke-width="${width}"/></g>`;

/**
 * Pixels beyond the tile's edge. Labels are centred on their spot, so one at x = -100 may still
 * reach into this tile.
 */
const REACH = 120;

/** Names stand in every tile that they reach into. */
function label(text: string, [x, y]: readonly [number, number], size: number) {
  const near = [x, y].every((value) => value > -REACH && value < TILE + REACH);
  return near
    ? `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}" text-anchor="middle" font-family="Poppins" font-weight="500" font-size="${size}" fill="${colours.text}">${text}</text>`
    : '';
}

/** One square of the map, as SVG text. */
export function tile(zoom: number, x: number, y: number): string {
  const map = projection(zoom, x, y);
  const shape = (spots: Spot[], fill: string) =>
    `<path d="${line(spots.map(map.project))}Z" fill="${fill}"/>`;
  const lake = (spot: Spot) => {
    const [cx, cy] = map.project(spot);
    // 0.006 degrees of longitude in pixels, about 70 at zoom 14, so lakes grow with the map.
    const width = 2 ** zoom * TILE * (0.006 / 360);
    return `<ellipse cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" rx="${width}" ry="${width * 0.7}" fill="${colours.water}"/>`;
  };
  const wide = Math.max(1, (zoom - 4) * 0.9);
  // Later shapes cover earlier ones: Sri Lanka has to follow the sea, lakes hide the street grid,
  // and names come last. At zoom 14 both city and street names appear.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="0 0 ${TILE} ${TILE}">
    <rect width="${TILE}" height="${TILE}" fill="${colours.land}"/>
    ${shape(sea, colours.water)}${shape(sriLanka, colours.land)}
    ${zoom >= 14 ? road(grid(map, 0.0025), 2 ** (zoom - 14) + 1, colours.street) : ''}
    ${zoom >= 11 ? road(grid(map, 0.02), wide * 0.7, colours.road) : ''}
    ${zoom >= 11 ? lakes.map(lake).join('') : ''}
    ${road(highways.map((spots) => line(spots.map(map.project))).join(''), wide, colours.road)}
    ${zoom < 15 ? places.map(({ city, lat, lon }) => label(city, map.project([lat, lon]), zoom < 6 ? 10 : 14)).join('') : ''}
    ${zoom >= 14 ? streets.map(({ name, spot }) => label(name, map.project(spot), 10)).join('') : ''}
  </svg>`;
}
