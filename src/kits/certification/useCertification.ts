import { useQuery } from '@tanstack/react-query';

import { isGone } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { certification } from '@/api/records/certification';
import { publicApi } from '@/api/request';

export const REPORTS = 'car/certifications/car-certifications';

/** The certifier's report on a car. That there is none yet is told by an empty answer or by a 404. */
export async function readReport(client: typeof publicApi, carId: string) {
  try {
    return (await client.get(REPORTS, { carId })).data;
  } catch (error) {
    if (isGone(error)) return undefined;
    throw error;
  }
}

export const fetchCertification = async (carId: string) =>
  certification(await readReport(publicApi, carId)) ?? null;

/** Only certified cars have a report; whether the request failed is nobody's concern. */
export function useCertification({ carId, badges = [] }: Pick<CarListing, 'carId' | 'badges'>) {
  return useQuery({
    queryKey: ['car', carId, 'certification'],
    queryFn: () => fetchCertification(carId),
    enabled: badges.includes('certified'),
  });
}
