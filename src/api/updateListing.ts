import { api } from './request';

/** Each part of a listing is saved by an operation of its own; cars and services number theirs differently. */
const parts = {
  car: {
    details: 1,
    conditions: 2,
    price: 5,
    visibility: 7,
    photos: 8,
    videos: 9,
    submission: 16,
    sold: 120,
    certification: 126,
  },
  service: { photos: 3, videos: 4, submission: 5 },
} as const;
const paths = { car: 'car', service: 'vendor' };

type Parts = typeof parts;
export type ListingKind = keyof Parts;
export type ListingPart<Kind extends ListingKind> = keyof Parts[Kind];

/** Saves one part and gives the listing as it then is. Lists replace the stored ones. */
export async function updateListing<Kind extends ListingKind, Item = unknown>(
  kind: Kind,
  id: string,
  part: ListingPart<Kind>,
  fields: object = {},
) {
  const body = { operation: parts[kind][part], ...fields };
  return (await api.patch<{ Item?: Item } | undefined>(paths[kind], body, { id }))?.Item;
}
