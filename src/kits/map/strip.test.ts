import { afterAnswer, afterScroll, type Centre } from './strip';

const STEP = 340;
const ids = Array.from({ length: 20 }, (_, index) => `car ${index}`);

/** The cards that come into the centre one after the other while the strip scrolls. */
function visited(start: Centre, offsets: number[]) {
  let centre = start;
  const seen = [start.id];
  for (const offset of offsets) {
    centre = afterScroll(centre, offset, ids, STEP);
    if (centre.id !== seen.at(-1)) seen.push(centre.id);
  }
  return seen;
}

test.each([
  ['a card counts when it has come most of the way', [100, 200, 237], ['car 0']],
  ['… and from then on', [100, 239, 340], ['car 0', 'car 1']],
  ['card and offset agree far along the strip too', [13 * STEP], ['car 0', 'car 13']],
  ['beyond the ends stand the first and the last card', [-40, 25 * STEP, -1], ['car 0', 'car 19', 'car 0']],
])('a finger: %s', (_, offsets, expected) => {
  expect(visited({ id: 'car 0' }, offsets)).toEqual(expected);
});

const sentTo5 = { id: 'car 5', journey: { offset: 5 * STEP, distance: Infinity } };

test.each([
  ['cards that it passes by stay out of it', [200, 700, 1400, 1699.6, 1700], ['car 5']],
  ['after its end a finger counts again', [900, 1700, 1360], ['car 5', 'car 4']],
  ['a pause on the way changes nothing', [900, 1020, 1020, 1700], ['car 5']],
  ['taken back on the way, it counts again', [900, 680, 340], ['car 5', 'car 2', 'car 1']],
])('sent to a card: %s', (_, offsets, expected) => {
  expect(visited(sentTo5, offsets)).toEqual(expected);
});

test.each([
  ['the car in the centre has another place', 'b', ['x', 'y', 'a', 'b'], { id: 'b', shift: 2 }],
  ['… or the same', 'b', ['a', 'b'], { id: 'b', shift: 0 }],
  ['it is gone', 'b', ['x', 'a'], { id: 'x' }],
  ['all are gone', 'b', [], { id: undefined }],
  ['the first ones come', undefined, ['x', 'a'], { id: 'x' }],
])('new hits: %s', (_, id, next, expected) => {
  expect(afterAnswer(id, ['a', 'b', 'c'], next)).toEqual(expected);
});
