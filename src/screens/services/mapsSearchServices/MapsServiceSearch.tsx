/*
 * Searches for services in the region that the map has settled on and shows them as markers, with
 * a strip of cards once a marker is pressed. The region goes into the shared service filter, and
 * the store's list comes back through nearest as the hits for markers and cards alike. A pressed
 * marker becomes the chosen one and moves the strip; the strip reports a hit through onCentre, and
 * the map moves there. As the filter is shared, unmounting empties its place and searches anew.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServiceSearchHit } from '@/api/records';
import { LOCATION_USER_ICON } from '@/assets';
import { BackButton } from '@/components/buttons/BackButton';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { Image } from '@/components/media/Image';
import { MapMarker, MapView } from '@/components/media/MapView';
import { PermissionModal } from '@/components/overlays/PermissionModal';
import { BUBBLE_SIZE, useFloatingHeight } from '@/components/page/floating';
import { Cards } from '@/kits/map/Cards';
import { hitPoint } from '@/kits/map/hitPoint';
import { SearchFailed } from '@/kits/map/SearchFailed';
import { useCardStrip } from '@/kits/map/useCardStrip';
import type { MapHandle, MapRegion } from '@/platform/heavy/map/MapView';
import { useCurrentLocation } from '@/platform/position';
import { navigate } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { useStore } from '@/store';
import { changeServiceFilter, searchServices } from '@/store/askForServices';
import { regionBox } from '@/store/regionBox';
import { Colors } from '@/theme';

import { Item } from './Item';
import { Marker } from './Marker';
import { nearest } from './nearest';

/** The middle of the country, from where all of it is in view. */
const START = { latitude: 20.12308853615874, longitude: 81.9354547932744 };
const COUNTRY = { ...START, latitudeDelta: 10, longitudeDelta: 10 };
const AROUND_SERVICE = { latitudeDelta: 0.04864195044303443, longitudeDelta: 0.040142817690068 };

function searchRegion(region: MapRegion) {
  // The search below is told only where it was asked from, so the box has to be in the filter
  // before it starts.
  changeServiceFilter({ location: regionBox(region) });
  searchServices('map');
  changeServiceFilter({ excludeSold: true });
}

/** Gives the shared list back to the screen that shows it as a list. */
function leave() {
  // The box and the distance are both emptied before the search, so no place chosen here goes on
  // narrowing the list.
  const distance = { km: '', latitude: null, longitude: null } as const;
  changeServiceFilter({ location: null, excludeSold: true, distance });
  searchServices('fromMap');
}

/** The services of the part of the map that is on view. */
export function MapsServiceSearch({ route: { params } }: ScreenProps<'MapsSearchServices'>) {
  const map = useRef<MapHandle>(null);
  const [device, notEnabled] = useCurrentLocation();
  // Stays true until the screen unmounts, so the dialog does not come back after being closed,
  // even while notEnabled still holds.
  const [askedForDevice, setAskedForDevice] = useState(false);
  // answered gives the box whose middle nearest measures from; while there is none, nearest
  // returns the list as it is.
  const { list, answered, failed } = useStore((state) => state.servicesSearch);
  // The strip follows each new list, so an old one has to stay the same.
  const hits = useMemo(() => nearest(list, answered?.location), [list, answered]);
  const floating = useFloatingHeight();
  /** The marker that was pressed last; there are cards once one has been. */
  const [chosen, setChosen] = useState<{ id: string }>();
  // Each time the screen gains focus the choice is dropped, and the strip with it. The useCallback
  // is needed: a new function on each render would run the effect again and wipe a choice as soon
  // as it was made.
  useFocusEffect(useCallback(() => setChosen(undefined), []));
  // leave is returned as the cleanup and not called here, so it runs on unmount and not when
  // another screen merely covers the map.
  useEffect(() => leave, []);

  const goTo = (hit: ServiceSearchHit) => {
    // A hit without a point leaves the map where it is.
    const position = hitPoint(hit);
    if (position) map.current?.moveTo({ ...position, ...AROUND_SERVICE }, 350);
  };
  return (
    <View style={styles.page}>
      {/* Before the map, though over it: screen readers come to the cards without a way through all markers. */}
      <View style={styles.over}>
        <BackButton />
        <UIFABButton
          aria-label="List"
          icon={<Ionicons name="list" size={28} color={Colors.white} />}
          containerStyle={{ bottom: floating + BUBBLE_SIZE + 10 }}
          onPress={() => navigate('ServiceSearch')}
        />
        {failed && hits.length === 0 && <SearchFailed onRetry={() => searchServices('map')} />}
        {chosen && <Strip hits={hits} chosen={chosen} onCentre={goTo} />}
      </View>
      <MapView ref={map} label="Map of the services" initialRegion={COUNTRY} onSettle={searchRegion}>
        <MapMarker position={params?.location ?? device ?? START} centred>
          <Image captured source={LOCATION_USER_ICON} style={styles.user} />
        </MapMarker>
        {hits.map((hit) => (
          <Marker
            key={hit._id}
            item={hit}
            onTop={hit._id === chosen?.id}
            onPress={() => setChosen({ id: hit._id })}
          />
        ))}
      </MapView>
      {notEnabled && !askedForDevice && (
        <PermissionModal errorCode="LOCATION_NOT_ENABLED" onClose={() => setAskedForDevice(true)} />
      )}
    </View>
  );
}

interface StripProps {
  hits: ServiceSearchHit[];
  chosen: { id: string };
  onCentre: (hit: ServiceSearchHit) => void;
}

/**
 * Mounted only once a marker is chosen, so its first effect already has a card to show.
 */
function Strip({ hits, chosen, onCentre }: StripProps) {
  const strip = useCardStrip(hits, onCentre);
  // An effect event sees the newest hits without being a dependency, so a new list alone does not
  // pull the strip back to the chosen card. If the chosen service is no longer among the hits,
  // strip.show gets -1.
  const show = useEffectEvent(({ id }: { id: string }) =>
    strip.show(hits.findIndex(({ _id }) => _id === id)),
  );
  // Compares the object and not the id: each press makes a new one, so pressing the same marker
  // again brings its card back after the user has swiped away.
  useEffect(() => show(chosen), [chosen]);
  return <Cards strip={strip} renderCard={(hit) => <Item item={hit} />} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  user: { width: 80, height: 80, borderRadius: 30 },
});
