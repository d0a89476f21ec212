import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { placeRegion, type PlaceDetails } from '@/api/places';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { PinMap } from '@/components/media/PinMap';
import { useMapAddress } from '@/components/media/useMapAddress';
import { PageSheet } from '@/components/overlays/PageSheet';
import { PermissionModal } from '@/components/overlays/PermissionModal';
import { AROUND_DEVICE, FIRST_REGION } from '@/kits/map/regions';
import { cityOf } from '@/kits/map/regionSearch';
import type { MapHandle, MapRegion } from '@/platform/heavy/map/MapView';
import { inertWhile } from '@/platform/inert';
import { lastPosition, useCurrentLocation } from '@/platform/position';
import { logEvent, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { answerOf } from '@/store/askForServices';
import { regionBox } from '@/store/regionBox';

import { SHEET, useHiddenTabBar, useMapHeight } from './frame';
import { HomeContents } from './HomeContents';
import { LocationBar } from './LocationBar';
import { styles } from './Services.styles';
import { ServicesMapList } from './ServicesMapList';
import { useHomeSearch } from './useHomeSearch';

/** Services around a place: on the map, and in rows over its foot. */
export function Services({ route: { params } }: ScreenProps<'Services' | 'Service'>) {
  const { width, height } = useWindowDimensions();
  const onView = useIsFocused();
  const [mapHeight, onLayout] = useMapHeight();
  const map = useRef<MapHandle>(null);
  const [before] = useState(lastPosition);
  const [device = before, notEnabled] = useCurrentLocation();
  const [asksForDevice, setAsksForDevice] = useState(false);
  const [region, setRegion] = useState<MapRegion>();
  const [place, setPlace] = useState('');
  const [full, setFull] = useState(false);
  useHiddenTabBar(onView && full);
  const search = useHomeSearch(params);
  const services = useStore(({ servicesSearch }) => answerOf(servicesSearch, servicesSearch.list));

  const findAddress = useMapAddress(
    { result_type: 'locality' },
    (address, settled) => {
      if (address) setPlace((now) => (now === place ? address.text : now));
      search.setPlace({ location: regionBox(settled), city: address && cityOf(address.text) });
    },
    { patience: 1000 },
  );
  useRefetchOnFocus(() => {
    if (region && search.place && !search.place.city) void findAddress(region);
  });

  /** The map has begun around the device, or was moved or a place typed since: then it stays where it is. */
  const hasPlace = useRef(false);
  const settle = (settled: MapRegion) => {
    if (!region && device) hasPlace.current = true;
    setRegion(settled);
    void findAddress(settled);
  };
  const typePlace = (text: string) => {
    hasPlace.current = true;
    setPlace(text);
  };
  const goToDevice = () => {
    if (device) {
      map.current?.moveTo({ ...device, ...AROUND_DEVICE });
      return;
    }
    hasPlace.current = false;
    setAsksForDevice(true);
  };
  const isSettled = region !== undefined;
  useEffect(() => {
    if (device && isSettled && search.isReady && !hasPlace.current) {
      map.current?.moveTo({ ...device, ...AROUND_DEVICE });
    }
  }, [device, isSettled, search.isReady]);

  function goTo(found: PlaceDetails) {
    const target = placeRegion(found, width / height, device);
    if (target) map.current?.moveTo(target);
    logEvent('search_location_mobile_click', ScreenNames.SERVICES_HOME, {
      location: found.formatted_address,
    });
  }

  return (
    <View style={styles.page} onLayout={onLayout}>
      {/* Before the map, though over it: screen readers come to the services without a way through all markers. */}
      <View style={styles.over}>
        {!full && <LocationBar place={place} setPlace={typePlace} onChoose={goTo} onLocate={goToDevice} />}
        <PageSheet aria-label="Services" low={SHEET} full={full} onFullChange={setFull}>
          <HomeContents raise={() => setFull(true)} />
        </PageSheet>
      </View>
      {mapHeight > 0 && (
        <View style={{ height: mapHeight }} ref={inertWhile(full)} aria-hidden={full}>
          <PinMap
            ref={map}
            label="Map of the services"
            initialRegion={device ? { ...device, ...AROUND_DEVICE } : FIRST_REGION}
            device={device}
            pin={device}
            onMoveStart={() => {
              hasPlace.current = true;
            }}
            onSettle={settle}
          >
            <ServicesMapList services={services ?? []} region={region} />
          </PinMap>
        </View>
      )}
      {asksForDevice && notEnabled && (
        <PermissionModal stays errorCode="LOCATION_NOT_ENABLED" onClose={() => setAsksForDevice(false)} />
      )}
    </View>
  );
}
