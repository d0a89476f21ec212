import { DEFAULT_CERTIFIER_EMAIL } from '@/config';

import { moment, number, type Reader } from './fields';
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

/** What a service's status is once a part has been saved. */
export const serviceStatus = {
  photos: 'SERVICE_IMAGES_UPLOADED',
  videos: 'SERVICE_VIDEOS_UPLOADED',
  submission: 'SERVICE_REVIEW_SUBMIT',
} as const;

type Parts = typeof parts;
export type ListingKind = keyof Parts;
export type ListingPart<Kind extends ListingKind> = keyof Parts[Kind];

type Fields = Record<string, unknown>;

/** What tells that a part has been saved, where that differs from what was sent. */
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

/** Whether a record has all that `sent` names. A figure may have become a text, a time another form, nothing null. */
export function holds(record: unknown, sent: unknown): boolean {
  if (sent instanceof RegExp) return sent.test(String(record ?? ''));
  if (sent === false) return !record;
  if (typeof sent === 'number') return number(record) === sent || moment(record) === sent;
  if (typeof sent !== 'object' || sent === null) return String(record ?? '') === String(sent ?? '');
  if (record === null) return Object.keys(sent).length === 0;
  if (typeof record !== 'object' || record === null) return false;
  const isWhole = !Array.isArray(sent) || (Array.isArray(record) && record.length === sent.length);
  return isWhole && Object.entries(sent).every(([name, value]) => holds((record as Fields)[name], value));
}

type Change = (sent: Fields, item: Fields) => Fields;

/**
 * What is true of a record once a part has been saved, for those whose answer may leave it out or still show the record as
 * it was before.
 */
const known: Record<ListingKind, Partial<Record<PropertyKey, Change>>> = {
  car: {
    // Bids begin anew with each save, and those so far are gone.
    price: ({ eventId, ...sent }, item) =>
      sent.bidsEnabled
        ? { ...sent, auctionEvent: eventId, highestBid: null, bidsCounts: 0 }
        : { ...sent, ...item },
    photos: (sent) => sent,
    videos: (sent) => sent,
    // On sale again, it was sold by mistake.
    visibility: (sent) => ({ ...sent, ...(sent.visible === true && { attributes: { sold: false } }) }),
    submission: ({ user: _profile, ...sent }) => ({ ...sent, status: 'CAR_REVIEW_SUBMIT' }),
    sold: ({ soldReason }) => ({
      status: 'CAR_SOLD',
      visible: false,
      attributes: { sold: true, soldReason },
    }),
    certification: (sent, item) => ({
      certifier: sent.certifier || item.certifier || DEFAULT_CERTIFIER_EMAIL,
    }),
  },
  service: {
    photos: (sent) => ({ ...sent, status: serviceStatus.photos }),
    videos: (sent) => ({ ...sent, status: serviceStatus.videos }),
    submission: ({ user: _profile, ...sent }) => ({ ...sent, status: serviceStatus.submission }),
  },
};

/** A record with what has changed in it. Each attribute is a field of its own. */
export function withChanges<Whole extends object>(record: Whole, changes: object): Whole {
  const { attributes } = changes as { attributes?: object };
  const before = (record as { attributes?: object }).attributes;
  return { ...record, ...changes, ...(attributes && { attributes: { ...before, ...attributes } }) };
}

/** A read record with a later word on it, as the server writes that: what it names but leaves empty is gone. */
export function renewed<Whole extends object>(before: Whole, word: object, read: Reader<Whole>): Whole {
  const now = read(word);
  if (!now) return before;
  const emptied = Object.keys(word).filter((name) => !(name in now));
  return withChanges(before, { ...Object.fromEntries(emptied.map((name) => [name, undefined])), ...now });
}

/**
 * Saves one part and gives what has changed in the record, as the server writes it and with its id. Lists replace the stored
 * ones. When the answer gets lost, the listing tells whether it was saved.
 */
export async function updateListing<Kind extends ListingKind>(
  kind: Kind,
  id: string,
  part: ListingPart<Kind>,
  fields: object = {},
): Promise<Fields> {
  const sent: Fields = { ...fields };
  const body = { operation: parts[kind][part], ...sent };
  const saved = shownAs[part]?.(sent) ?? sent;
  const { Item: item } = await sendOnce(
    [paths[kind], id, part, saved],
    () => api.patch<{ Item?: Fields | null }>(paths[kind], body, { id }),
    async () => {
      const names = kind === 'car' ? Object.keys(saved).join() : undefined;
      const now = await api.get<{ Item?: Fields }>(paths[kind], { id, fields: names });
      return holds(now.Item, saved) ? now : undefined;
    },
  );
  const change = known[kind][part];
  const name = kind === 'car' ? { carId: id } : { id };
  return withChanges({ ...(!change && sent), ...item, ...name }, change?.(sent, item ?? {}) ?? {});
}
