import Ionicons from '@expo/vector-icons/Ionicons';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserSearchHit } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { MapLine, MapMarker } from '@/components/media/MapView';
import { PinMap } from '@/components/media/PinMap';
import { useFirstView } from '@/components/media/useFirstView';
import { hitPoint } from '@/kits/map/hitPoint';
import { CITY, FIRST_REGION } from '@/kits/map/regions';
import type { MapHandle } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';
import { Colors } from '@/theme';

interface AssignmentsMapProps {
  ref: Ref<MapHandle>;
  dealers: UserSearchHit[];
  device?: GeoPoint;
  /** From a dealer to the device. */
  way?: GeoPoint[];
}

export function AssignmentsMap({ ref, dealers, device, way }: AssignmentsMapProps) {
  const map = useRef<MapHandle>(null);
  useImperativeHandle(ref, () => ({ moveTo: (...place) => map.current?.moveTo(...place) }));
  const showDevice = () => {
    if (device) map.current?.moveTo({ ...device, ...CITY });
  };
  const onSettle = useFirstView(device !== undefined, showDevice);

  return (
    <View style={styles.map}>
      <PinMap
        ref={map}
        label="Map of your dealers"
        initialRegion={FIRST_REGION}
        device={device}
        pin={device}
        onSettle={onSettle}
      >
        {way && <MapLine points={way} color={Colors.black} width={4} />}
        {dealers.map((dealer) => {
          const { id, email, name, address } = dealer._source;
          const place = hitPoint(dealer);
          return (
            place && (
              <MapMarker key={id ?? email} position={place} title={name} description={address}>
                <Ionicons name="location" size={34} color={Colors.lightRed} />
              </MapMarker>
            )
          );
        })}
      </PinMap>
      <CardButton label="Show my position" style={styles.locate} onPress={showDevice}>
        <Ionicons name="locate" size={22} color={Colors.labelColor} />
      </CardButton>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { height: 250 },
  locate: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: 42,
    height: 42,
    borderRadius: 21,
    backgroundColor: Colors.white,
  },
});
