import { sendOnce } from './lostAnswer';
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

/** What a service's status is once a part has been saved, whatever the answer says. */
export const serviceStatus = {
  photos: 'SERVICE_IMAGES_UPLOADED',
  videos: 'SERVICE_VIDEOS_UPLOADED',
  submission: 'SERVICE_REVIEW_SUBMIT',
} as const;

type Parts = typeof parts;
export type ListingKind = keyof Parts;
export type ListingPart<Kind extends ListingKind> = keyof Parts[Kind];

type Fields = Record<string, unknown>;

/** How a part shows in the record once it's saved, where that differs from what was sent. */
const shownAs: Partial<Record<PropertyKey, (sent: Fields) => Fields>> = {
  price: ({ eventId, bidsTimeStamp: _moment, ...sent }) => ({
    ...sent,
    ...(eventId ? { auctionEvent: eventId } : {}),
  }),
  visibility: ({ visible }) => ({ visible }),
  submission: ({ user: _profile, ...sent }) => ({ ...sent, status: /_REVIEW_SUBMIT$/ }),
  sold: () => ({ attributes: { sold: true } }),
  // Where none was named, the server chooses.
  certification: ({ certifier = /./ }) => ({ certifier }),
};

/** Whether a record has all that `sent` names. A figure may have become a text. */
function holds(record: unknown, sent: unknown): boolean {
  if (sent instanceof RegExp) return sent.test(String(record ?? ''));
  if (typeof sent !== 'object' || sent === null) return String(record ?? '') === String(sent ?? '');
  if (typeof record !== 'object' || record === null) return false;
  const isWhole = !Array.isArray(sent) || (Array.isArray(record) && record.length === sent.length);
  return isWhole && Object.entries(sent).every(([name, value]) => holds((record as Fields)[name], value));
}

/**
 * Saves one part and gives the listing as it then is. Lists replace the stored ones. When the answer gets lost, the listing
 * tells whether it was saved.
 */
export async function updateListing<Kind extends ListingKind, Item = unknown>(
  kind: Kind,
  id: string,
  part: ListingPart<Kind>,
  fields: object = {},
) {
  const body = { operation: parts[kind][part], ...fields };
  const saved = shownAs[part]?.({ ...fields }) ?? fields;
  const answer = await sendOnce(
    [paths[kind], id, part, saved],
    async () => (await api.patch<{ Item?: Item } | undefined>(paths[kind], body, { id })) ?? {},
    async () => {
      const now = await api.get<{ Item?: Item }>(paths[kind], { id });
      return holds(now.Item, saved) ? now : undefined;
    },
  );
  const status =
    kind === 'service' ? (serviceStatus as Partial<Record<PropertyKey, string>>)[part] : undefined;
  return status ? ({ ...answer.Item, status } as Item) : answer.Item;
}
