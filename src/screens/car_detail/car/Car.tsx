/*
 * Reads the car named in the route and shows CarPage as soon as anything is known of it. Until
 * then OpeningPage stands in, with the failure, if there is one, and the means to read again.
 */
import { OpeningPage } from '@/components/states/OpeningPage';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';

import { CarPage } from './CarPage';
import { useCar } from './useCar';

/** A car for sale, for those who may buy it. */
export function Car({ route: { params } }: ScreenProps<'Car'>) {
  const reading = useCar(params.carId);
  useRegisterScreen(ScreenNames.BUYER_CAR_DETAILS);

  if (reading.car) return <CarPage {...reading} car={reading.car} params={params} />;
  return <OpeningPage failure={reading.failure} readAgain={reading.readAgain} />;
}
