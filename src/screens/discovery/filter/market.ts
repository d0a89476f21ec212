import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { listOf, number, record, text } from '@/api/fields';
import { publicApi, type Unread } from '@/api/request';
import { store, useStore } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { initialCarFilter, type Bucket, type CarFilterState, type Pair } from '@/store/carFilter';

const bucket = record({ key: text, doc_count: number }, 'key', 'doc_count');

async function ask(aggregation: object) {
  const body = { aggregation: { size: 0, ...aggregation } };
  const reply = await publicApi.post('cars/search/doc', body);
  return required(reply.body?.aggregations);
}

const terms = (field: string) => ({ terms: { field, size: 1000 } });

/** Fields of the filter, each with that of its full range and the name that the search has for it. */
const ranges = [
  ['price', 'priceLabels', 'price'],
  ['door', 'doorLabels', 'doors'],
  ['year', 'yearLabels', 'year'],
  ['odometer', 'odometerLabels', 'odometer'],
] as const;

const wholeMarket = {
  make: terms('make'),
  fuel_type: terms('fuel_type'),
  ...Object.fromEntries(
    ranges.flatMap(([, , field]) => [
      [`max_${field}`, { max: { field } }],
      [`min_${field}`, { min: { field } }],
    ]),
  ),
};

const isSame = (one: Pair, other: Pair) => one[0] === other[0] && one[1] === other[1];

/** The market's values; those known already keep what was chosen, and so does a chosen one that has sold out. */
function withBuckets<Entry extends { item: Bucket }>(
  known: Entry[],
  answer: Unread | undefined,
  fresh: (item: Bucket) => Entry,
  isChosen: (entry: Entry) => boolean,
) {
  const buckets = listOf(bucket)(answer?.buckets);
  if (!buckets) return known;
  const entries = buckets.map((item) => {
    const entry = known.find((other) => other.item.key === item.key);
    return entry ? { ...entry, item } : fresh(item);
  });
  const gone = known.filter((entry) => isChosen(entry) && !buckets.some(({ key }) => key === entry.item.key));
  return [...entries, ...gone];
}

/**
 * What the answer changes in a filter in which the user may have chosen something meanwhile. Terms come with buckets, the
 * ends of a range with a value, which is null on an empty market.
 */
export function marketIn(filters: CarFilterState, answer: Unread): Partial<CarFilterState> {
  const changes: Partial<CarFilterState> = {
    make_and_models: withBuckets(
      filters.make_and_models,
      answer.make,
      (item) => ({ item, selected: false, models: [], visible: false }),
      ({ selected, models }) => selected || models.some((model) => model.selected),
    ),
    fuelTypes: withBuckets(
      filters.fuelTypes,
      answer.fuel_type,
      (item) => ({ item, selected: false }),
      ({ selected }) => selected,
    ),
  };
  for (const [pair, labels, field] of ranges) {
    const [low, high] = filters[labels];
    const full: Pair = [
      number(answer[`min_${field}`]?.value) ?? low,
      number(answer[`max_${field}`]?.value) ?? high,
    ];
    changes[labels] = full;
    if (isSame(filters[pair], filters[labels])) changes[pair] = full;
  }
  return changes;
}

async function loadMarket() {
  const { filters } = store.getState().search;
  if (!isSame(filters.priceLabels, initialCarFilter.priceLabels)) return true;
  const answer = await ask({ aggs: wholeMarket });
  changeFilter(marketIn(store.getState().search.filters, answer));
  return true;
}

/** Puts the market's makes, fuels and ranges into the filter, unless it has them; also for who has left by then. */
export const useMarket = () => useQuery({ queryKey: ['market'], queryFn: loadMarket });

/** A list that the market fills, for `Loaded` to draw. */
export function useFromMarket<Entry>(read: (filters: CarFilterState) => Entry[]) {
  const { isError, isSuccess, refetch } = useMarket();
  const entries = useStore((state) => read(state.search.filters));
  return { data: isSuccess || entries.length > 0 ? entries : undefined, isError, refetch };
}

/** The models of a make, or nothing when they can't be had. */
export async function getModels(make: string) {
  try {
    const answer = await ask({ query: { term: { make } }, aggs: { model: terms('model') } });
    return listOf(bucket)(answer.model?.buckets);
  } catch {
    return undefined;
  }
}
