import { FIRST_MAP_POSITION } from '@/config';

/** How much a map shows around a place, unless its page comes nearer. */
export const CITY = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
/** What a map shows before anybody knows where to look. */
export const FIRST_REGION = { ...FIRST_MAP_POSITION, ...CITY };
/** The same for a single place that nobody has named. */
export const NO_PLACE = { latitude: 17.3615687, longitude: 78.4720896, ...CITY };
export const AROUND_DEVICE = { latitudeDelta: 0.0122, longitudeDelta: 0.0021 };
