import type { ServiceCategory } from '@/api/records';
import type { ServiceFilterState } from '@/store/buildServiceSearchQuery';

type Entries = ServiceFilterState['serviceTypes'];

/** Whoever comes to the home finds the categories chosen that the link names, or else the first one. */
export const chosenAtFirst = (categories: ServiceCategory[], serviceType?: string): Entries =>
  categories.map((item, index) => ({
    item,
    isSelected: serviceType === undefined ? index === 0 : serviceType.includes(item.serviceName),
  }));

/** A newer list of the same categories leaves the user's choice alone. */
export const renewed = (categories: ServiceCategory[], before: Entries): Entries =>
  categories.map((item) => ({
    item,
    isSelected: before.some((entry) => entry.isSelected && entry.item.serviceName === item.serviceName),
  }));
