import { FIRST_MAP_POSITION } from '@/config';

/** What a map of search hits shows before anybody knows where the device is. */
export const FIRST_REGION = { ...FIRST_MAP_POSITION, latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
export const AROUND_DEVICE = { latitudeDelta: 0.0122, longitudeDelta: 0.0021 };
/** Where the pin stands while nobody knows where the device is. */
export const NO_DEVICE = { latitude: 17.4065, longitude: 78.4772 };
