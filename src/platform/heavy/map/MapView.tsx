import Constants from 'expo-constants';
import { useEffect, useImperativeHandle, useRef, type ComponentRef, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import GoogleMap, { Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';

import type { GeoPoint } from '../../position';
import { mapStyle } from './mapStyle';
import { useGlide } from './useGlide';

/** What a map shows: its centre and how far it reaches, in degrees. */
export interface MapRegion extends GeoPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  /** Glides there; `duration` in milliseconds. */
  moveTo: (region: MapRegion, duration?: number) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** For screen readers. */
  label: string;
  initialRegion: MapRegion;
  /** Where the device is; a dot marks it. */
  device?: GeoPoint;
  /** Fixes the level of detail, from 3 to 19: of a region to be shown, only the centre counts then. */
  zoom?: number;
  /** False where the user isn't to move it. */
  movable?: boolean;
  /** The map begins to move, whoever moves it. */
  onMoveStart?: () => void;
  /** The map has come to rest. The first region is reported too, as soon as the map is laid out. */
  onSettle?: (region: MapRegion) => void;
  /** Its markers and lines. */
  children?: ReactNode;
}

export interface MapMarkerProps {
  position: GeoPoint;
  /** For screen readers. Keys don't reach markers, of which there may be hundreds: the list beside the map is for them. */
  label?: string;
  onPress?: () => void;
  /** Shown above it when it is tapped, the description below the title. */
  title?: string;
  description?: string;
  /** Turned clockwise, in degrees. */
  turn?: number;
  /** How long it takes to a new position, in milliseconds; without it, it jumps. */
  glide?: number;
  /** Lies over the other markers. */
  onTop?: boolean;
  /** Its picture has loaded and won't change: phones then draw it once, which many markers need. */
  still?: boolean;
  /** Its middle marks the position, not its foot. */
  centred?: boolean;
  /** An `Image` in it has to be `captured`. */
  children: ReactNode;
}

export interface MapLineProps {
  points: GeoPoint[];
  color: string;
  width: number;
}

/** An iOS build without a key has the system's own map. */
const provider =
  Platform.OS === 'android' || Constants.expoConfig?.extra?.hasGoogleMapsOnIos ? PROVIDER_GOOGLE : undefined;

const sameRegion = (one: MapRegion | undefined, other: MapRegion) =>
  one?.latitude === other.latitude &&
  one.longitude === other.longitude &&
  one.latitudeDelta === other.latitudeDelta;

export function MapView({
  ref,
  label,
  initialRegion,
  device,
  zoom,
  movable = true,
  onMoveStart,
  onSettle,
  children,
}: MapViewProps) {
  const map = useRef<GoogleMap>(null);
  const settled = useRef<MapRegion>(undefined);
  useImperativeHandle(ref, () => ({
    moveTo: (region, duration) => map.current?.animateToRegion(region, duration),
  }));

  function settle(region: MapRegion) {
    if (sameRegion(settled.current, region)) return;
    settled.current = region;
    onSettle?.(region);
  }

  /** Some phones report no region before the map is moved. */
  async function reportFirst() {
    const { northEast, southWest } = await map.current!.getMapBoundaries();
    if (settled.current) return;
    settle({
      latitude: (northEast.latitude + southWest.latitude) / 2,
      longitude: (northEast.longitude + southWest.longitude) / 2,
      latitudeDelta: northEast.latitude - southWest.latitude,
      longitudeDelta: northEast.longitude - southWest.longitude,
    });
  }

  return (
    <GoogleMap
      ref={map}
      style={StyleSheet.absoluteFill}
      provider={provider}
      customMapStyle={mapStyle}
      accessibilityLabel={label}
      initialRegion={initialRegion}
      showsUserLocation={device !== undefined}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      minZoomLevel={zoom}
      maxZoomLevel={zoom}
      scrollEnabled={movable}
      zoomEnabled={movable}
      rotateEnabled={movable}
      pitchEnabled={movable}
      onMapReady={() => void reportFirst().catch(() => settle(initialRegion))}
      // Laying the map out is no movement.
      onRegionChangeStart={() => settled.current && onMoveStart?.()}
      onRegionChangeComplete={settle}
    >
      {children}
    </GoogleMap>
  );
}

export function MapMarker({ position, label, onPress, title, children, ...look }: MapMarkerProps) {
  const { description, turn, glide, onTop, still, centred } = look;
  const marker = useRef<ComponentRef<typeof Marker>>(null);

  useEffect(() => {
    // Android looks for changes in a marker's first moments only, and when its size changes.
    if (Platform.OS !== 'android') return;
    const redraw = () => marker.current?.redraw();
    redraw();
    // For a picture of the app's own that nobody waits for: a busy phone may take longer than these moments.
    const last = setTimeout(redraw, 1000);
    return () => clearTimeout(last);
  }, [still, turn]);

  return (
    <Marker
      ref={marker}
      coordinate={useGlide(position, glide)}
      anchor={{ x: 0.5, y: centred ? 0.5 : 1 }}
      accessibilityLabel={label ?? title}
      title={title}
      description={description}
      tappable={onPress !== undefined || title !== undefined}
      onPress={onPress}
      zIndex={onTop ? 1 : 0}
      tracksViewChanges={!still}
    >
      {/* Android's marker is as large as the first view in it, and React Native leaves out one without a look of its own.
          The marker's own turn is unknown to the system's map of an iPhone. */}
      <View collapsable={false} style={turn !== undefined && { transform: [{ rotate: `${turn}deg` }] }}>
        {children}
      </View>
    </Marker>
  );
}

export const MapLine = ({ points, color, width }: MapLineProps) => (
  <Polyline coordinates={points} strokeColor={color} strokeWidth={width} />
);
