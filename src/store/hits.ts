import type { SavedMark } from '@/api/records';

/** What the car search and the service search do alike with the hits they hold. */
interface Hit {
  _id: string;
  _source: { wishlist?: SavedMark[]; cart?: SavedMark[] };
}

/** A first page replaces the list; later ones follow it, without what it already holds. */
export function withPage<Item extends { _id: string }>(list: Item[], page: Item[], from = 0): Item[] {
  if (from === 0) return page;
  const known = new Set(list.map(({ _id }) => _id));
  return [...list, ...page.filter(({ _id }) => !known.has(_id))];
}

type MarkList = 'wishlist' | 'cart';

const withMarks = <Item extends Hit>(hit: Item, list: MarkList, marks: SavedMark[]): Item => ({
  ...hit,
  _source: { ...hit._source, [list]: marks },
});

export const markHit =
  <Item extends Hit>(list: MarkList, isIt: (hit: Item) => boolean, mark: SavedMark) =>
  (hit: Item) =>
    isIt(hit) ? withMarks(hit, list, [...(hit._source[list] ?? []), mark]) : hit;

/** Whatever shares the entry's id or its date is the same entry. */
export const unmarkHit =
  <Item extends Hit>(list: MarkList, isIt: (hit: Item) => boolean, { id, date }: SavedMark) =>
  (hit: Item) =>
    isIt(hit)
      ? withMarks(
          hit,
          list,
          (hit._source[list] ?? []).filter((mark) => mark.id !== id && mark.date !== date),
        )
      : hit;
