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

/** A map that was sent to a place rests beside it by less than a finger can move it. */
const isSamePlace = (shown: MapRegion, place?: GeoPoint) =>
  place !== undefined &&
  Math.hypot(shown.latitude - place.latitude, shown.longitude - place.longitude) < shown.latitudeDelta / 200;

/** Picks the place in the middle of a map. Search and fingers move the map: where it rests is the address. */
export function AddressBox(props: AddressBoxProps) {
  const { region = FIRST_REGION, currentAddress, setcurrentAddress, location } = props;
  const { mapHeight = 50, mapWidth = 95 } = props;
  const { width, height } = useWindowDimensions();
  const map = useRef<MapHandle>(null);
  const [device] = useCurrentLocation();
  const [open, setOpen] = useState(false);

  const [first] = useState(() => {
    const picked = currentAddress.data?.geometry.location;
    return picked ? { latitude: picked.lat, longitude: picked.lng, ...CITY } : region;
  });
  const latitude = location?.lat || location?.latitude;
  const longitude = location?.lon || location?.longitude;
  const start = latitude && longitude ? { latitude, longitude } : device;
  /** What was typed or picked has the last word over all that comes late. */
  const last = useRef<'typed' | 'moving' | 'picked'>(undefined);
  const asked = useRef<MapRegion>(undefined);
  const [failed, setFailed] = useState(false);
  const moveToStart = useEffectEvent(() => {
    if (start && !last.current && currentAddress.text === '') map.current?.moveTo({ ...start, ...CITY });
  });
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => moveToStart(), 1000);
    return () => clearTimeout(timer);
  }, [open, start?.latitude, start?.longitude]);

  const find = useMapAddress({ limit: 1 }, (address) => {
    if (last.current === 'typed') return;
    setFailed(!address);
    if (address) setcurrentAddress(address);
  });
  function write(address: PickedAddress) {
    last.current = 'typed';
    asked.current = undefined;
    setcurrentAddress(address);
  }
  /** Whatever is known of the place holds until its address comes, but never the place before. */
  function pick(region: MapRegion, known: PickedAddress = { data: null, text: '' }) {
    last.current = 'picked';
    asked.current = region;
    setFailed(false);
    setcurrentAddress(known);
    void find(region);
  }
  function settle(region: MapRegion) {
    setOpen(true);
    // Nobody has chosen the first region, and a suggestion's address is asked for before the map gets there.
    if (last.current === 'moving' && !isSamePlace(region, asked.current)) pick(region);
  }
  function goTo(place: PlaceDetails) {
    const found = placeRegion(place, width / height, device);
    if (!found) return;
    map.current?.moveTo(found);
    const { formatted_address = '', address_components } = place;
    const geometry = { location: { lat: found.latitude, lng: found.longitude } };
    pick(found, { data: { formatted_address, address_components, geometry }, text: formatted_address });
  }

  return (
    <View style={{ height: FIELD_HEIGHT + (height * mapHeight) / 100 }}>
      <View style={[styles.search, { width: (width * mapWidth) / 100 }]}>
        <PlaceSearch
          text={currentAddress.text}
          placeholder={failed ? "Couldn't get the address" : 'Search Location'}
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
