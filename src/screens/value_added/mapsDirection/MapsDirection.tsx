import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { directions } from '@/api/places';
import type { SearchPoint } from '@/api/records';
import { CAR_FROM_ABOVE, DESTINATION_PIN, RECENTRE_ICON } from '@/assets';
import { Image } from '@/components/media/Image';
import { MapLine, MapMarker, MapView } from '@/components/media/MapView';
import { useFirstView } from '@/components/media/useFirstView';
import { END_SPACE } from '@/components/page/floating';
import type { MapHandle } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Shadows, Texts } from '@/theme';

import { useMovement } from './useMovement';

const ZOOM = 17;
const FIRST_REGION = {
  latitude: 17.390633333333334,
  longitude: 78.37724333333334,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
};

/** Some records name their place by the long names, some by the short ones. */
function pointOf(place: Partial<GeoPoint & SearchPoint> = {}): GeoPoint | undefined {
  const { lat, lon, latitude = lat, longitude = lon } = place;
  return latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined;
}

/** The way to a car, a buyer or a workshop, with the user moving along it. */
export function MapsDirection({ route }: ScreenProps<'MapsDirection'>) {
  const destination = pointOf(route.params.destinationsCords);
  const { width, height } = useWindowDimensions();
  const map = useRef<MapHandle>(null);
  const { origin, now } = useMovement() ?? {};
  const way = useQuery({
    queryKey: ['directions', origin, destination],
    queryFn: () => directions(origin!, destination!),
    enabled: origin !== undefined && destination !== undefined,
  });

  const showPosition = () => {
    if (now) map.current?.moveTo({ ...now, latitudeDelta: 0.04, longitudeDelta: (0.04 * width) / height });
  };
  const onSettle = useFirstView(origin !== undefined, showPosition);

  return (
    <Page title="Maps Direction" showNotifications={false} scrolls={false}>
      <View style={styles.map}>
        <MapView
          ref={map}
          label="Map of the way"
          initialRegion={FIRST_REGION}
          zoom={ZOOM}
          onSettle={onSettle}
        >
          {way.data && <MapLine points={way.data} color={Colors.primary_Color} width={7} />}
          {destination && (
            <MapMarker position={destination} label="Destination">
              <Image captured source={DESTINATION_PIN} style={styles.pin} />
            </MapMarker>
          )}
          {now && (
            <MapMarker position={now} label="You" turn={now.heading} glide={1000} onTop centred>
              <Image captured source={CAR_FROM_ABOVE} style={styles.car} />
            </MapMarker>
          )}
        </MapView>
        {!now && <Text style={styles.waiting}>Waiting for your location. Is it turned on?</Text>}
        <Pressable role="button" aria-label="Show my position" style={styles.recentre} onPress={showPosition}>
          <Image source={RECENTRE_ICON} style={styles.recentreIcon} />
        </Pressable>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  pin: { width: 30, height: 40 },
  car: { width: 40, height: 40 },
  waiting: {
    ...Texts.note,
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.white,
    color: Colors.darkText,
    ...Shadows.floating,
  },
  recentre: { position: 'absolute', right: 5, bottom: END_SPACE },
  recentreIcon: { width: 80, height: 80 },
});
