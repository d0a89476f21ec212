/*
 * Reads the service named by the route and shows its page, or an opening page with any failure and
 * a way to retry until there is one.
 */
import { OpeningPage } from '@/components/states/OpeningPage';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';

import { ServicePage } from './ServicePage';
import { useService } from './useService';

/** A service, for those who may need it and for its provider. */
export function ServiceDetails({ route: { params } }: ScreenProps<'ServiceDetails'>) {
  const { service, failure, readAgain, ...reading } = useService(params.id);
  useRegisterScreen(ScreenNames.SERVICE_SERVICE_DETAIL);

  // Tested first, so a service at hand is shown whatever failure says.
  if (service) return <ServicePage service={service} {...reading} />;
  return <OpeningPage failure={failure} readAgain={readAgain} />;
}
