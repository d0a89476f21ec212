import { useEffect, useEffectEvent, useRef, useState, type Dispatch, type SetStateAction } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { placeRegion, type PlaceDetails } from '@/api/places';
import type { SearchPoint } from '@/api/records';
import { PlaceSearch } from '@/components/fields/PlaceSearch';
import { PinMap } from '@/components/media/PinMap';
import { useMapAddress, type PickedAddress } from '@/components/media/useMapAddress';
import { CITY, FIRST_REGION } from '@/kits/map/regions';
import type { MapHandle, MapRegion } from '@/platform/heavy/map/MapView';
import { useCurrentLocation, type GeoPoint } from '@/platform/position';
import { Colors } from '@/theme';

interface AddressBoxProps {
  /** What the map shows at first. */
  region?: MapRegion;
  currentAddress: PickedAddress;
  setcurrentAddress: Dispatch<SetStateAction<PickedAddress>>;
  /** Where the map moves when it has opened; without one, to the device. */
  location?: Partial<GeoPoint & SearchPoint> | null;
  /** In percent of the window. */
  mapHeight?: number;
  mapWidth?: number;
}

const FIELD_HEIGHT = 50;

/** Picks the place in the middle of a map. Search and fingers only move the map: where it rests is the address. */
export function AddressBox(props: AddressBoxProps) {
  const { region = FIRST_REGION, currentAddress, setcurrentAddress, location } = props;
  const { mapHeight = 50, mapWidth = 95 } = props;
  const { width, height } = useWindowDimensions();
  const map = useRef<MapHandle>(null);
  const [device] = useCurrentLocation();
  const [open, setOpen] = useState(false);

  const latitude = location?.lat || location?.latitude;
  const longitude = location?.lon || location?.longitude;
  const stored = latitude && longitude ? { latitude, longitude } : undefined;
  const start = stored ?? device;
  const isMoved = useRef(false);
  const moveToStart = useEffectEvent(() => {
    // The device may take long to find itself: whoever has gone elsewhere meanwhile stays there.
    const isWanted = stored || (!isMoved.current && currentAddress.text === '');
    if (start && isWanted) map.current?.moveTo({ ...start, ...CITY });
  });
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => moveToStart(), 1000);
    return () => clearTimeout(timer);
  }, [open, start?.latitude, start?.longitude]);

  const pick = useMapAddress({ limit: 1 }, (address) => address && setcurrentAddress(address));

  function goTo(place: PlaceDetails) {
    const found = placeRegion(place, width / height, device);
    if (found) map.current?.moveTo(found);
  }

  return (
    <View style={{ height: FIELD_HEIGHT + (height * mapHeight) / 100 }}>
      <View style={[styles.search, { width: (width * mapWidth) / 100 }]}>
        <PlaceSearch
          text={currentAddress.text}
          placeholder="Search Location"
          onType={(text) => setcurrentAddress((address) => ({ ...address, text }))}
          onClear={() => setcurrentAddress({ data: null, text: '' })}
          onChoose={goTo}
        />
      </View>
      <View style={styles.map}>
        <PinMap
          ref={map}
          label="Map to choose a place"
          initialRegion={region}
          device={device}
          pin={region}
          onMoveStart={() => (isMoved.current = true)}
          // Nobody has chosen the first region.
          onSettle={(settled) => (open ? pick(settled) : setOpen(true))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { position: 'absolute', top: 0, zIndex: 1, alignSelf: 'center' },
  map: { flex: 1, marginTop: FIELD_HEIGHT, overflow: 'hidden', backgroundColor: Colors.lightBackground },
});
