import type { MapAddress } from '@/api/places';
import type { UserAccount } from '@/api/records';
import { listedPlace } from '@/kits/listing/location/useSubmission';

type Profile = Pick<
  UserAccount,
  'firstName' | 'lastName' | 'email' | 'address' | 'city' | 'state' | 'zipCode'
>;

/** What the account still lacks goes along empty: a workshop's place is nobody's address. */
function profileGaps(user: Profile) {
  const { firstName = '', lastName = '', email, address = '', city = '', state = '', zipCode = '' } = user;
  const gaps = {
    ...(!(firstName && lastName) && { firstName, lastName, email }),
    ...(!(address && city && state && zipCode) && { address, city, state, zipCode }),
  };
  return Object.keys(gaps).length > 0 ? gaps : undefined;
}

/** What a service is submitted for review with; nothing for a place without city, state or postal code. */
export function submissionFields(picked: MapAddress, user: Profile) {
  const place = listedPlace(picked);
  if (!place) return undefined;
  const { lat, lng } = picked.geometry.location;
  const gaps = profileGaps(user);
  return {
    location: { lat, lon: lng },
    locationData: place,
    additionalInfo: '',
    ...(gaps && { user: gaps }),
  };
}
