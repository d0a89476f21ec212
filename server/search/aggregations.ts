/*
 * Answers aggregation requests from a list of cars in memory. The cars are narrowed to one make,
 * if the query names one, and then each requested name gets its own result, either counted values
 * or a single number. The helpers below only collect and count, so nothing is kept between calls.
 */
import type { Fields } from '../http/fields';
import type { CarHit } from '../views/cars';

type Source = Record<string, unknown>;
type Kind = Record<'terms' | 'min' | 'max', { field: string; size?: number } | undefined>;

/** The market's makes, fuels and ranges for the filter screen: buckets of values, or one smallest or largest number. */
export function aggregate(cars: CarHit[], request: Fields) {
  // An empty make means no restriction. Both sides are compared in lower case, so buckets of makes
  // carry lower-case keys as well.
  const make = request.record('query').record('term').text('make').toLowerCase();
  const sources = cars
    .map((car): Source => ({ ...car._source, make: car._source.make?.toLowerCase() }))
    .filter((source) => make === '' || source.make === make);

  // A `terms` request without a size keeps all its buckets, because slice with an undefined end
  // runs to the end of the list.
  const wanted = Object.entries(request.pick<{ aggs: Record<string, Kind> }>('aggs').aggs ?? {});
  return Object.fromEntries(
    wanted.map(([name, { terms, min, max }]) => [
      name,
      terms
        ? { buckets: buckets(values(sources, terms.field)).slice(0, terms.size) }
        : {
            value: (max ? Math.max : Math.min)(
              ...values(sources, (max ?? min)?.field ?? '')
                .map(Number)
                .filter(Number.isFinite),
            ),
          },
    ]),
  );
}

const values = (sources: Source[], field: string) =>
  sources.map((source) => source[field]).filter((value) => value !== undefined && value !== '');

/** Most frequent first. */
function buckets(keys: unknown[]) {
  // A Map remembers the order of first appearance and the sort is stable, so keys with equal
  // counts stay in the order in which the cars brought them.
  const counts = new Map<unknown, number>();
  for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1);
  return [...counts]
    .map(([key, doc_count]) => ({ key, doc_count }))
    .sort((one, other) => other.doc_count - one.doc_count);
}
