import { DEFAULT_CERTIFIER_EMAIL } from '@/config';

import type { Written } from './fields';
import { holds, sendOnce } from './lostAnswer';
import type { SellerCar, ServiceListing } from './records';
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

/** What has changed in a listing, as the server writes it. */
export interface Changes {
  car: Written<SellerCar> & Pick<SellerCar, 'carId'>;
  service: Written<ServiceListing> & Pick<ServiceListing, 'id'>;
}

/** These stand in requests only. */
interface Wishes {
  eventId: string;
  soldText: string;
  soldReason: number;
  /** What the seller's profile lacked. */
  user: object;
}
/** What is sent of a listing. */
export type Sent<Kind extends ListingKind> = Partial<Changes[Kind] & Wishes>;

type Fields = Record<string, unknown>;

interface Outcome {
  /** What the record says once the part is saved. This tells whether a save without an answer has arrived. */
  says: Fields;
  /** What changes with it. */
  also?: Fields;
}

/**
 * What is true once a part has been saved, for those whose answer may leave it out or still show the listing as it was
 * before. Of all others the record says what was sent, unless the answer knows better. `item` is the record as the server
 * shows it.
 */
const outcomes: Record<
  ListingKind,
  Partial<Record<PropertyKey, (sent: Fields, item: Fields) => Outcome | undefined>>
> = {
  car: {
    price({ eventId, bidsTimeStamp: closes, ...bids }, item) {
      if (!bids.bidsEnabled) return undefined;
      // Only the answer knows when an event begins and ends.
      const event = item.auctionEvent === eventId ? item : {};
      return {
        says: { ...bids, auctionEvent: eventId },
        also: {
          bidsStartingTimeStamp: event.bidsStartingTimeStamp,
          bidsTimeStamp: closes ?? event.bidsTimeStamp,
          // Bids begin anew with each save, and those so far are gone.
          highestBid: null,
          bidsCounts: 0,
        },
      };
    },
    photos: (sent) => ({ says: sent }),
    videos: (sent) => ({ says: sent }),
    visibility: ({ visible, status }) => ({
      says: { visible },
      // On sale again, it was sold by mistake.
      also: { status, ...(visible === true && { attributes: { sold: false } }) },
    }),
    submission: ({ user: _profile, ...sent }) => ({ says: { ...sent, status: 'CAR_REVIEW_SUBMIT' } }),
    sold: ({ soldReason }) => ({
      says: { attributes: { sold: true, soldReason } },
      also: { status: 'CAR_SOLD', visible: false },
    }),
    // Where none was named, the server chooses.
    certification: ({ certifier }, item) => ({
      says: { certifier: certifier || item.certifier || DEFAULT_CERTIFIER_EMAIL },
    }),
  },
  service: {
    photos: (sent) => ({ says: sent, also: { status: serviceStatus.photos } }),
    videos: (sent) => ({ says: sent, also: { status: serviceStatus.videos } }),
    submission: ({ user: _profile, ...sent }) => ({ says: { ...sent, status: serviceStatus.submission } }),
  },
};

/** A record with what has changed in it. Each attribute is a field of its own. */
export function withChanges<Whole extends object>(record: Whole, changes: object): Whole {
  const { attributes } = changes as { attributes?: object };
  const before = (record as { attributes?: object }).attributes;
  return { ...record, ...changes, ...(attributes && { attributes: { ...before, ...attributes } }) };
}

/**
 * Saves one part and gives what has changed in the record. Lists replace the stored ones. When the answer gets lost, the
 * listing tells whether it was saved.
 */
export async function updateListing<Kind extends ListingKind>(
  kind: Kind,
  id: string,
  part: ListingPart<Kind>,
  fields: Sent<Kind> = {},
): Promise<Changes[Kind]> {
  const sent: Fields = { ...fields };
  const outcome = (item?: Fields | null) => outcomes[kind][part]?.(sent, item ?? {});
  const saved = (item?: Fields | null) => outcome(item)?.says ?? sent;
  const { Item: item } = await sendOnce(
    [paths[kind], id, part, sent],
    () => api.patch(paths[kind], { operation: parts[kind][part], ...sent }, { id }),
    async () => {
      const names = kind === 'car' ? Object.keys(saved()).join() : undefined;
      const now = await api.get(paths[kind], { id, fields: names });
      return holds(now.Item, saved(now.Item)) ? now : undefined;
    },
  );
  const name = kind === 'car' ? { carId: id } : { id };
  const { says, also } = outcome(item) ?? {};
  return withChanges({ ...(!says && sent), ...item, ...name }, { ...says, ...also }) as Changes[Kind];
}
