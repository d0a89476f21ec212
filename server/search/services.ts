import type { Fields } from '../http/fields';
import type { ServiceListing } from '../records';
import { insideBox, pointOf, within } from './geo';

/** The query's `seller_id` is whoever searches; `city` and `similar` only ask for lists of their own. */
export function serviceFilter(query: Fields) {
  const types = query.list('serviceTypes');
  const excluded = query.list('excludeServices');
  const words = query.text('searchTerm').toLowerCase();
  const inBox = insideBox(query.record('location'));
  // Near a car the distance comes as a text beside the place, else as a record with both.
  const distance = query.record('distance');
  const near = distance.has('km')
    ? within(pointOf(distance), distance.text('km'))
    : within(pointOf(query.record('locationData')), query.text('distance'));

  return ({ id, name, description, serviceTypes, city, visible, location }: ServiceListing) =>
    (!query.has('visible') || visible === query.flag('visible')) &&
    (types.length === 0 || serviceTypes.some((type) => types.includes(type))) &&
    !excluded.includes(id) &&
    [name, description, city, ...serviceTypes].join(' ').toLowerCase().includes(words) &&
    inBox(location) &&
    near(location);
}
