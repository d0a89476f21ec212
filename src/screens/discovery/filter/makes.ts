import type { Bucket, MakeEntry } from '@/store/carFilter';

/** The make as a whole: with all its models, or with none of them. */
export function withAll(make: MakeEntry, selected: boolean): MakeEntry {
  return { ...make, selected, models: make.models.map((model) => ({ ...model, selected })) };
}

/** The models come late, maybe twice: what has been chosen among them by then stays. */
export const withModels = (make: MakeEntry, buckets: Bucket[]): MakeEntry =>
  make.models.length > 0
    ? make
    : { ...make, models: buckets.map((item) => ({ item, selected: make.selected })) };

/** What the make's own box shows. Without its models a make counts whole. */
export function boxOf({ selected, models }: MakeEntry) {
  const chosen = models.filter((model) => model.selected).length;
  if (!selected || (chosen === 0 && models.length > 0)) return false;
  return chosen === models.length || 'mixed';
}
