import type { CarFilterState } from '@/store/carFilter';

/** A search term that names a body type or a colour also chooses it in the filter. */
export function checkAutoSelection(filters: CarFilterState, term: string): CarFilterState {
  const choose = <Entry extends { name: string; selected: boolean }>(entries: Entry[]) =>
    entries.map((entry) =>
      entry.name.toLowerCase() === term.toLowerCase() ? { ...entry, selected: true } : entry,
    );
  return {
    ...filters,
    body_type: choose(filters.body_type),
    exterior_list: choose(filters.exterior_list),
    interior_list: choose(filters.interior_list),
  };
}
