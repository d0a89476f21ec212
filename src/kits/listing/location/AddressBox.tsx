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
  /** Where the map moves when it has opened and nothing is picked yet; without one, to the device. */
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

  const [first, setFirst] = useState(() => {
    const picked = currentAddress.data?.geometry.location;
    return picked ? { latitude: picked.lat, longitude: picked.lng, ...CITY } : region;
  });
  const latitude = location?.lat || location?.latitude;
  const longitude = location?.lon || location?.longitude;
  const start = latitude && longitude ? { latitude, longitude } : device;
  /** What was typed or picked has the last word over all that comes late. */
  const last = useRef<'typed' | 'moving' | 'moved'>(undefined);
  const moveToStart = useEffectEvent(() => {
    if (start && !last.current && currentAddress.text === '') map.current?.moveTo({ ...start, ...CITY });
  });
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => moveToStart(), 1000);
    return () => clearTimeout(timer);
  }, [open, start?.latitude, start?.longitude]);

  function write(address: PickedAddress) {
    last.current = 'typed';
    setcurrentAddress(address);
  }
  const find = useMapAddress({ limit: 1 }, (address) => {
    if (address && last.current !== 'typed') setcurrentAddress(address);
  });
  function settle(region: MapRegion) {
    setOpen(true);
    if (last.current === 'moving') {
      last.current = 'moved';
      // The place before isn't meant any more, however long the address of this one takes.
      setcurrentAddress({ data: null, text: '' });
    }
    // Nobody has chosen the first region.
    if (last.current === 'moved') void find(region);
  }
  function goTo(place: PlaceDetails) {
    const found = placeRegion(place, width / height, device);
    if (!found) return;
    // It may not have loaded yet.
    setFirst(found);
    map.current?.moveTo(found);
    // A phone's map that stands there already tells of no move.
    last.current = 'moving';
    settle(found);
  }

  return (
    <View style={{ height: FIELD_HEIGHT + (height * mapHeight) / 100 }}>
      <View style={[styles.search, { width: (width * mapWidth) / 100 }]}>
        <PlaceSearch
          text={currentAddress.text}
          placeholder="Search Location"
          onType={(text) => write({ ...currentAddress, text })}
          onClear={() => write({ data: null, text: '' })}
          onChoose={goTo}
        />
      </View>
      <View style={styles.map}>
        <PinMap
          ref={map}
          label="Map to choose a place"
          initialRegion={first}
          device={device}
          onMoveStart={() => (last.current = 'moving')}
          onSettle={settle}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { position: 'absolute', top: 0, zIndex: 1, alignSelf: 'center' },
  map: { flex: 1, marginTop: FIELD_HEIGHT, overflow: 'hidden', backgroundColor: Colors.lightBackground },
});
