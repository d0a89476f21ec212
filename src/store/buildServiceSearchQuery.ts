import type { ServiceCategory } from '@/api/records';

import type { SearchRegionBox } from './carFilter';

export interface ServiceFilterState {
  serviceTypes: { item: ServiceCategory; isSelected: boolean }[];
  /** `km` as a range slider gives it: a list whose first value is the radius. */
  distance: { latitude: number | null; longitude: number | null; km: number[] | '' | 0 };
  excludeSold: boolean;
  location: SearchRegionBox | null;
  city?: string;
}

export interface ServiceSearchQuery {
  searchTerm?: string;
  from?: number;
  size?: number;
  serviceTypes?: string[];
  distance?: { km: string; latitude: number | null; longitude: number | null };
  seller_id?: string;
  excludeSold?: boolean;
  location?: SearchRegionBox;
  visible?: boolean;
  excludeServices?: string[];
  source?: string[];
  city?: string;
  similar?: boolean;
}

export interface ServiceSearchInput extends Partial<ServiceFilterState> {
  searchTerm?: string;
  from?: number;
  size?: number;
  seller_id?: string;
  visible?: boolean;
  excludeServices?: string[];
  source?: string[];
  similar?: boolean;
}

/** The fields that the services screens show of a hit. */
export const SERVICE_HIT_FIELDS = [
  'id',
  'name',
  'image',
  'serviceType',
  'price',
  'serviceTypes',
  'locationData.city',
  'priceType',
  'location',
  'priceTime',
  'priceList',
];

/** The body of a service search; a key is there only when it narrows or shapes the search. */
export function buildServiceSearchQuery(input: ServiceSearchInput): ServiceSearchQuery {
  const serviceTypes = (input.serviceTypes ?? [])
    .filter(({ isSelected }) => isSelected)
    .map(({ item }) => item.serviceName);
  const { latitude = null, longitude = null, km } = input.distance ?? {};
  const radius = Array.isArray(km) ? km[0] : km;
  return {
    ...(input.searchTerm && { searchTerm: input.searchTerm }),
    ...(input.from && { from: input.from }),
    ...(input.size && { size: input.size }),
    ...(serviceTypes.length > 0 && { serviceTypes }),
    ...(radius && { distance: { km: `${radius}km`, latitude, longitude } }),
    ...(input.seller_id && { seller_id: input.seller_id }),
    ...(input.excludeSold && { excludeSold: true }),
    ...(input.location && { location: input.location }),
    ...(input.visible && { visible: true }),
    ...(input.excludeServices && { excludeServices: input.excludeServices }),
    ...(input.source?.length && { source: input.source }),
    ...(input.city && { city: input.city }),
    ...(input.similar && { similar: true }),
  };
}
