import { flag, moment, record, text, type Reader } from '@/api/fields';
import { placeFields, point, profileFields } from '@/api/readers';
import type { Email, UserSearchHit } from '@/api/records';

const { verified: _onPublicProfiles, ...profile } = profileFields;
const { country: _ofListings, ...place } = placeFields;

/** An account as the staff's search finds it. */
export const accountHit = record<UserSearchHit>(
  {
    _id: text,
    _source: record<UserSearchHit['_source']>({
      ...profile,
      ...place,
      id: text,
      userId: text,
      email: text as Reader<Email>,
      name: text,
      location: point,
      visited: flag,
      updatedAt: moment,
    }),
  },
  '_source',
);
