/*
 * Searches for cars in the region where the map has come to rest, and shows them as markers and as
 * a strip of cards. When the map settles, its box is kept in `shown` and, if the screen has focus,
 * sent to the search; the hits return through the store. The strip moves the map to a car, and a
 * chosen place moves it to that place's region. On regaining focus, the screen repeats its search
 * if the store now holds another region.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { placeParts, placeRegion, type PlaceDetails } from '@/api/places';
import type { CarSearchHit } from '@/api/records';
import { UIFABButton } from '@/components/buttons/UIFABButton';
import { PlaceSearch } from '@/components/fields/PlaceSearch';
import { PinMap } from '@/components/media/PinMap';
import { useMapAddress } from '@/components/media/useMapAddress';
import { PermissionModal } from '@/components/overlays/PermissionModal';
import { BUBBLE_SIZE, useFloatingHeight } from '@/components/page/floating';
import { Cards } from '@/kits/map/Cards';
import { hitPoint } from '@/kits/map/hitPoint';
import { AROUND_DEVICE, FIRST_REGION } from '@/kits/map/regions';
import { leaveRegion, searchRegion } from '@/kits/map/regionSearch';
import { SearchFailed } from '@/kits/map/SearchFailed';
import { useCardStrip } from '@/kits/map/useCardStrip';
import type { MapHandle } from '@/platform/heavy/map/MapView';
import { useCurrentLocation } from '@/platform/position';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { store, useStore, useStoreDispatch } from '@/store';
import type { SearchRegionBox } from '@/store/carFilter';
import { regionBox } from '@/store/regionBox';
import { searchRequest, updateFilterReq } from '@/store/search';
import { Colors } from '@/theme';

import { CarMarkerView } from './CarMarkerView';
import { MapCarCard } from './MapCarCard';
import { styles } from './MapsSearch.styles';

/**
 * The spans, in degrees, of the map around a car: roughly 5.4 km from north to south.
 */
const AROUND_CAR = { latitudeDelta: 0.04864195044303443, longitudeDelta: 0.040142817690068 };

/** The cars of the part of the map that is on view. */
export function MapsSearch() {
  const { width, height } = useWindowDimensions();
  const navigation = useNavigation();
  const map = useRef<MapHandle>(null);
  // `device` can be missing, so the location button does nothing until there is a position.
  const [device, notEnabled] = useCurrentLocation();
  // Once the user closes the permission dialog, it stays away for as long as this screen is
  // mounted.
  const [askedForDevice, setAskedForDevice] = useState(false);
  /** The place in the middle; typing leaves it as the placeholder. */
  const [place, setPlace] = useState({ text: '', placeholder: '' });
  // A ref, since nothing drawn depends on it and `searchAgain` must read its latest value without
  // being made anew. It is undefined until the map first settles.
  const shown = useRef<SearchRegionBox>(undefined);
  const { list: hits, failed, query } = useStore((state) => state.search);
  const dispatch = useStoreDispatch();
  const floating = useFloatingHeight();
  const { top } = useSafeAreaInsets();

  const strip = useCardStrip(hits, (hit: CarSearchHit) => {
    const position = hitPoint(hit);
    // A hit without a position leaves the map where it is.
    if (position) map.current?.moveTo({ ...position, ...AROUND_CAR }, 350);
  });
  const onSettle = useMapAddress({ result_type: 'locality' }, (address, region) => {
    if (address) {
      const { text } = address;
      // `place` is from the render that made this callback, `now` is the current state. If they
      // differ, the user has typed meanwhile: with "Pune" then and "Mu" now, "Mu" stays and only
      // the placeholder takes the new address.
      setPlace((now) => ({ text: now.text === place.text ? text : now.text, placeholder: text }));
    }
    // Kept even without focus, so that `searchAgain` has the region to search for when the screen
    // comes back.
    shown.current = regionBox(region);
    if (navigation.isFocused()) searchRegion(shown.current, address?.text);
  });

  // Meanwhile, another tab's list may have taken the search over, or the address has come late.
  const searchAgain = useCallback(() => {
    const region = shown.current;
    // Compares the objects themselves, not their coordinates: an equal box built elsewhere counts
    // as another region. The state is read from the store at this moment, so the callback needs no
    // dependencies.
    if (region && store.getState().search.filters.location !== region) searchRegion(region, undefined);
  }, []);
  // Runs on every focus, and would also run again whenever the callback changed; `useCallback`
  // prevents that.
  useFocusEffect(searchAgain);

  useRegisterScreen(ScreenNames.CAR_SEARCH_MAP);
  // The effect returns `leaveRegion` without calling it, so it runs as the cleanup on unmount.
  useEffect(() => leaveRegion, []);

  // If no region can be made of the place, the map stays put, but the city and the text in the
  // field still change.
  function goTo(found: PlaceDetails) {
    const region = placeRegion(found, width / height, device);
    if (region) map.current?.moveTo(region);
    const { city } = placeParts(found);
    // Spreads the store's present filters, so that the other choices survive and only the city is
    // replaced.
    dispatch(updateFilterReq({ ...store.getState().search.filters, city }));
    // The name goes into both parts, so clearing the field leaves it as the placeholder.
    setPlace({ text: found.name, placeholder: found.name });
  }

  // The location button keeps clear of the header: on a screen 800 high with a top inset of 40, it
  // stands at the larger of 145 and 170. The failure notice appears only when there are no hits;
  // earlier ones stay on view instead.
  return (
    <View style={styles.page}>
      {/* Before the map, though over it: screen readers come to the cards without a way through all markers. */}
      <View style={styles.over}>
        <SearchAndDrawerHeader showSearch />
        <Pressable
          role="button"
          aria-label="My location"
          style={[styles.locate, { top: Math.max(height / 5.5, 130 + top) }]}
          onPress={() => device && map.current?.moveTo({ ...device, ...AROUND_DEVICE })}
        >
          <Ionicons name="locate" size={22} color={Colors.primary_Color} />
        </Pressable>
        <View style={styles.place}>
          <PlaceSearch
            {...place}
            onType={(text) => setPlace({ ...place, text })}
            onClear={() => setPlace({ ...place, text: '' })}
            onChoose={goTo}
          />
        </View>
        <UIFABButton
          aria-label="List"
          icon={<Ionicons name="list" size={28} color={Colors.white} />}
          containerStyle={{ bottom: floating + BUBBLE_SIZE + 10 }}
          onPress={() => navigation.goBack()}
        />
        {failed && hits.length === 0 && <SearchFailed onRetry={() => dispatch(searchRequest(query))} />}
        <Cards strip={strip} renderCard={(hit) => <MapCarCard item={hit} />} />
      </View>
      <PinMap
        ref={map}
        label="Map of the cars"
        initialRegion={FIRST_REGION}
        device={device}
        pin={device}
        onSettle={onSettle}
      >
        <CarMarkerView strip={strip} />
      </PinMap>
      {notEnabled && !askedForDevice && (
        <PermissionModal errorCode="LOCATION_NOT_ENABLED" onClose={() => setAskedForDevice(true)} />
      )}
    </View>
  );
}
