import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { USER_MAP_MARKER } from '@/assets';
import type { MapHandle, MapRegion, MapViewProps } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';

import { Image } from './Image';
import { MapMarker, MapView } from './MapView';

interface PinMapProps extends MapViewProps {
  /** Where the pin stands until the map is moved; without it, in the middle. */
  pin?: GeoPoint;
}

/** The picture's upper half is the pin, whose tip stands in its middle. */
const SIZE = 72;

/** A map whose pin marks its centre. */
export function PinMap({ ref, initialRegion, pin, onMoveStart, children, ...map }: PinMapProps) {
  const shownMap = useRef<MapHandle>(null);
  /** A map that has yet to load begins there; later it no longer looks at this. */
  const [sentTo, setSentTo] = useState<MapRegion>();
  useImperativeHandle(ref, () => ({
    moveTo: (region, duration) => {
      setSentTo(region);
      shownMap.current?.moveTo(region, duration);
    },
  }));
  const [moved, setMoved] = useState(false);
  const [loaded, setLoaded] = useState(false);
  const picture = (
    <Image captured source={USER_MAP_MARKER} style={styles.pin} onLoad={() => setLoaded(true)} />
  );
  return (
    <View style={StyleSheet.absoluteFill}>
      <MapView
        {...map}
        ref={shownMap}
        initialRegion={sentTo ?? initialRegion}
        onMoveStart={() => {
          setMoved(true);
          onMoveStart?.();
        }}
      >
        {!moved && (
          <MapMarker position={sentTo ?? pin ?? initialRegion} still={loaded} centred>
            {picture}
          </MapMarker>
        )}
        {children}
      </MapView>
      {/* Over the map, not in it: nothing has to keep pace with a finger. */}
      {moved && <View style={styles.centre}>{picture}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  pin: { width: SIZE, height: SIZE },
  centre: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    marginLeft: -SIZE / 2,
    marginTop: -SIZE / 2,
    pointerEvents: 'none',
  },
});
