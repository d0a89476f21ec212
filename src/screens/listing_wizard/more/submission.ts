import type { MapAddress } from '@/api/places';
import type { UserAccount } from '@/api/records';
import type { Sent } from '@/api/updateListing';
import { listedPlace } from '@/kits/listing/location/useSubmission';

type Profile = Pick<
  UserAccount,
  'firstName' | 'lastName' | 'email' | 'number' | 'address' | 'city' | 'state' | 'zipCode'
>;

export const livesSomewhere = ({ address, city, state, zipCode }: Profile) =>
  Boolean(address && city && state && zipCode);

/** What the server learns of the seller along with the listing: only what the profile still lacks. */
export function profileGaps(
  user: Profile,
  place: { address: string; city: string; state: string; zipCode: string },
  phone = '',
) {
  const { firstName = '', lastName = '', email, number, address, state = '' } = user;
  const gaps = {
    ...((!firstName || !lastName) && { firstName, lastName, email }),
    ...(!number && { number: phone }),
    ...(!livesSomewhere(user) && {
      ...place,
      address: address || place.address,
      state: place.state || state,
    }),
  };
  return Object.keys(gaps).length > 0 ? gaps : undefined;
}

/** Where the vehicle is, as the listing holds it; nothing where the place has no city, state or postal code. */
export function submissionFields(picked: MapAddress, user: Profile): Sent<'car'> | undefined {
  const place = listedPlace(picked);
  if (!place) return undefined;
  const { lat, lng } = picked.geometry.location;
  const gaps = profileGaps(user, place);
  return {
    location: { latitude: lat, longitude: lng },
    locationData: place,
    ...(gaps && { user: gaps }),
  };
}
