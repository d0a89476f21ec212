import type { Bucket, MakeEntry } from '@/store/carFilter';

/** The make as a whole: with all its models, or with none of them. */
export function withAll(make: MakeEntry, selected: boolean): MakeEntry {
  return { ...make, selected, models: make.models.map((model) => ({ ...model, selected })) };
}

export const withModels = (make: MakeEntry, buckets: Bucket[], selected: boolean): MakeEntry => ({
  ...make,
  models: buckets.map((item) => ({ item, selected })),
});

/** What the make's own box shows. Without its models a make counts whole. */
export function boxOf({ selected, models }: MakeEntry) {
  const chosen = models.filter((model) => model.selected).length;
  if (!selected || (chosen === 0 && models.length > 0)) return false;
  return chosen === models.length || 'mixed';
}
