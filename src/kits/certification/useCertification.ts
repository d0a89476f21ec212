import { useQuery } from '@tanstack/react-query';

import { certification } from '@/api/certificationReaders';
import type { CarListing } from '@/api/records';
import { publicApi } from '@/api/request';

/** The certifier's report on a car, or null. */
export async function fetchCertification(carId: string) {
  const path = 'car/certifications/car-certifications';
  const reply = await publicApi.get<{ data?: unknown }>(path, { carId });
  return certification(reply.data) ?? null;
}

/** Only certified cars have a report; whether the request failed is nobody's concern. */
export function useCertification({ carId, badges = [] }: Pick<CarListing, 'carId' | 'badges'>) {
  return useQuery({
    queryKey: ['car', carId, 'certification'],
    queryFn: () => fetchCertification(carId),
    enabled: badges.includes('certified'),
  });
}
