import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme';

import { later } from '../states/later';

const load = () => import('@/platform/heavy/map/MapView');

/** A map to move about in. It fills its place; the package behind it is loaded with the first one that shows. */
export const MapView = later(
  async () => (await load()).MapView,
  <View style={[StyleSheet.absoluteFill, { backgroundColor: Colors.lightBackground }]} />,
);

/** Something that stands on a place of the map, a child of `MapView`. */
export const MapMarker = later(async () => (await load()).MapMarker, null);

/** A way on the map, a child of `MapView`. */
export const MapLine = later(async () => (await load()).MapLine, null);
