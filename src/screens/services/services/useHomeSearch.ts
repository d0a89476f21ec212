import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { readCategories } from '@/kits/services/readCategories';
import { logEvent, ScreenNames } from '@/shell/analytics';
import type { RouteParams } from '@/shell/routeParams';
import { store, useStore } from '@/store';
import { changeServiceFilter, isOutdated, searchServices } from '@/store/askForServices';
import type { ServiceFilterState } from '@/store/buildServiceSearchQuery';
import { useReadAgain } from '@/store/useReadAgain';

import { chosenAtFirst, renewed } from './categories';

const stored = () => store.getState().servicesSearch;

/** Asks for what lies in the part of the map on view; `screen` is its name in the analytics. */
export function searchAround(screen: string = ScreenNames.SERVICES_HOME) {
  const query = searchServices('around');
  logEvent('search_services_mobile_click', screen, { ...query });
}

/**
 * Keeps map, chips and rows of the home together. Other screens share the list and its filter: each time the home comes
 * into view it takes its own place on the map and the first choice of categories up again, and asks anew wherever the
 * list answers anything else.
 */
export function useHomeSearch(params: RouteParams['Services']) {
  const onView = useIsFocused();
  const serviceTypes = useStore(({ servicesSearch }) => servicesSearch.filters.serviceTypes);
  /** The categories have come, or can't be had. */
  const [isReady, setIsReady] = useState(false);
  const [place, setPlace] = useState<Pick<ServiceFilterState, 'location' | 'city'>>();

  const round = useRef(0);
  const loadCategories = useEffectEvent(async () => {
    const mine = ++round.current;
    const known = stored().filters.serviceTypes.map(({ item }) => item);
    if (known.length > 0) changeServiceFilter({ serviceTypes: chosenAtFirst(known, params?.serviceType) });

    const categories = await readCategories().catch(() => undefined);
    if (mine !== round.current) return;
    if (categories) {
      // The user may have chosen another one meanwhile.
      const before = stored().filters.serviceTypes;
      changeServiceFilter({
        serviceTypes:
          before.length > 0 ? renewed(categories, before) : chosenAtFirst(categories, params?.serviceType),
      });
      logEvent('service_home_mobile_click', ScreenNames.SERVICES_HOME);
    }
    setIsReady(true);
  });
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (onView) void loadCategories();
  }, [onView, params, attempt]);

  useEffect(() => {
    if (!onView) return;
    changeServiceFilter({ location: null, city: undefined, ...place, excludeSold: true });
    if (isReady && place && isOutdated('around')) searchAround();
  }, [onView, isReady, place, serviceTypes]);

  useReadAgain(() => {
    if (!onView) return;
    if (stored().filters.serviceTypes.length === 0) setAttempt(attempt + 1);
    if (place && stored().failed) searchAround();
  });

  return { isReady, place, setPlace };
}
