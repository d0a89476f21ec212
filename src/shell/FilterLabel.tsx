import type { ComponentProps } from 'react';

import { ChipRow } from '@/components/buttons/ChipRow';
import { store, useStore } from '@/store';
import { searchWithFilter } from '@/store/askForCars';
import { updateSearchTermReq } from '@/store/search';

import { logEvent, ScreenNames } from './analytics';
import { filterChips, type FilterChip } from './filterChips';
import { navigate } from './navigation';
import type { RouteParams } from './routeParams';

const log = (event: string, extra?: object) =>
  logEvent(`buy_filter_${event}_mobile_click`, ScreenNames.BUY_FILTER_LABELS, { ...extra });

function remove({ term, filters, event, payload = filters }: FilterChip) {
  if (term !== undefined) store.dispatch(updateSearchTermReq(term));
  searchWithFilter(filters);
  log(event, payload);
  log('save', store.getState().search.query);
}

/** Opens the filter screen with one of its sections unfolded. */
const shortcut = (text: string, event: string, params: RouteParams['Filter']) => ({
  text,
  stays: true,
  onPress: () => {
    navigate('Filter', params);
    log(event, params);
  },
});

const shortcuts = [
  shortcut('Price', 'price', { expandPrice: true }),
  shortcut('Year', 'year', { expandYear: true }),
  shortcut('Body Types', 'bodyTypes', { expandBodyTypes: true }),
];

/** What the car list is narrowed to, each part with a press that takes it back. */
export function FilterLabel(props: Pick<ComponentProps<typeof ChipRow>, 'wraps'>) {
  const filters = useStore((state) => state.search.filters);
  const term = useStore((state) => state.search.searchTerm);
  const plans = useStore((state) => state.subscriptions.combinedList);
  const chips = filterChips(filters, term, plans).map((chip) => ({
    text: chip.text,
    stays: chip.closeMark === false,
    onPress: () => remove(chip),
  }));
  return <ChipRow chips={[...chips, ...shortcuts]} {...props} />;
}
