import type { ServiceListing } from '@/api/records';

/** Services that were added in the app have their place in `locationData` only. */
const placeIn = ({ locationData = {}, ...service }: ServiceListing) => ({
  city: service.city || locationData.city,
  state: service.state || locationData.state,
  zipCode: service.zipCode || locationData.zipCode,
});

/** "Alwal, Telangana, 500010". */
export function addressOf(service: ServiceListing) {
  const { city, state, zipCode } = placeIn(service);
  return [city, state, zipCode].filter(Boolean).join(', ');
}

/** The same with street and house. */
export function fullAddressOf(service: ServiceListing) {
  const address = service.address || service.locationData?.address;
  const { city, zipCode } = placeIn(service);
  const last = zipCode || city;
  // One that was picked on a map is whole already.
  if (address && last && address.includes(last)) return address;
  return [address, addressOf(service)].filter(Boolean).join(', ');
}
