/*
 * Draws the map with Leaflet, while React keeps the contents of the markers. `MapView` creates the
 * Leaflet map in an effect, but gives it out through `DrawnMap` only when its box has a size and
 * the first region is fitted; until then markers and lines find undefined and wait. They then add
 * themselves to the map in their own effects and leave it in the cleanup. A marker's children are
 * rendered through a portal into an element that Leaflet moves about.
 */
import 'leaflet/dist/leaflet.css';

import {
  divIcon,
  map as createMap,
  marker as createMarker,
  polyline,
  popup,
  tileLayer,
  type Map,
} from 'leaflet';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type CSSProperties,
} from 'react';
import { createPortal } from 'react-dom';

import { MAP_TILES_URL } from '@/config';
import { Fonts } from '@/theme';

import type { MapLineProps, MapMarkerProps, MapRegion, MapViewProps } from './MapView';
import { useGlide } from './useGlide';

/**
 * In milliseconds. A tile that fails again waits as long again, for as long as it is on the page.
 */
const TILE_RETRY = 3000;

/**
 * The south-west corner, then the north-east one: latitude 17 with a delta of 2 reaches from 16 to
 * 18.
 */
const bounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): [number, number][] => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

/** The visible part. A degree of latitude grows towards the poles, so the middle isn't halfway between the edges. */
function regionOf(map: Map): MapRegion {
  const { lat, lng } = map.getCenter();
  const visible = map.getBounds();
  // Twice the larger half, so that `bounds` around this centre takes in both edges: a centre at 60
  // between 50 and 68 gives 2 × max(8, 10) = 20.
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: 2 * Math.max(visible.getNorth() - lat, lat - visible.getSouth()),
    longitudeDelta: visible.getEast() - visible.getWest(),
  };
}

/** The map's options for who may not move it. */
const STILL = {
  dragging: false,
  touchZoom: false,
  doubleClickZoom: false,
  scrollWheelZoom: false,
  boxZoom: false,
  keyboard: false,
};

function addTiles(map: Map) {
  tileLayer(MAP_TILES_URL, { minZoom: 3, maxZoom: 19 })
    .on('tileerror', ({ tile }) =>
      setTimeout(() => {
        // Leaflet leaves a hole for good, also when the network is back.
        if (tile.isConnected) tile.src = String(tile.src);
      }, TILE_RETRY),
    )
    .addTo(map);
}

const DrawnMap = createContext<Map | undefined>(undefined);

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
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Map>();
  const showFirst = useEffectEvent((drawn: Map) => drawn.fitBounds(bounds(initialRegion)));
  // `zoom` and `movable` are read here once; a later change of them doesn't reach the map.
  const create = useEffectEvent((element: HTMLElement) =>
    createMap(element, {
      zoomControl: false,
      attributionControl: false,
      minZoom: zoom,
      maxZoom: zoom,
      ...(!movable && STILL),
    }),
  );
  // `map` is still undefined while the first region is fitted, so that isn't reported as a
  // movement. `settles` has no such condition, and thus the first region is reported.
  const moveStarts = useEffectEvent(() => map && onMoveStart?.());
  const settles = useEffectEvent((region: MapRegion) => onSettle?.(region));

  useImperativeHandle(ref, () => ({
    moveTo: (region, milliseconds = 500) => {
      // Leaflet counts in seconds: 500 becomes 0.5.
      const duration = milliseconds / 1000;
      // A flight zooms out on its way.
      if (zoom) map?.panTo([region.latitude, region.longitude], { duration });
      else map?.flyToBounds(bounds(region), { duration });
    },
  }));

  useEffect(() => {
    const element = box.current!;
    // Leaflet focuses it when it's first pressed: the page around it mustn't move then.
    element.focus = () => HTMLElement.prototype.focus.call(element, { preventScroll: true });
    const drawn = create(element);
    addTiles(drawn);
    drawn.on('movestart', () => moveStarts());
    drawn.on('moveend', () => settles(regionOf(drawn)));
    let laidOut = false;
    // An observer also reports the size it finds at the start, so a box that is laid out already
    // gets its first region too. Later sizes only make Leaflet measure again and leave the region
    // to it.
    const sized = new ResizeObserver(() => {
      // It has no size before it is laid out, nor while another screen covers it.
      if (element.clientWidth === 0) return;
      if (laidOut) return void drawn.invalidateSize();
      laidOut = true;
      showFirst(drawn);
      // This has to follow the first fitting: Leaflet makes a marker's element only once the map
      // has a view, and `MapMarker` asks for the element right after adding itself.
      setMap(drawn);
    });
    sized.observe(element);
    return () => {
      sized.disconnect();
      drawn.remove();
    };
  }, []);

  return (
    <div
      ref={box}
      role="application"
      aria-label={label}
      style={{ position: 'absolute', inset: 0, zIndex: 0 }}
    >
      <DrawnMap value={map}>
        {device && (
          <MapMarker position={device} centred>
            <div style={deviceDot} />
          </MapMarker>
        )}
        {children}
      </DrawnMap>
    </div>
  );
}

const deviceDot: CSSProperties = {
  width: 12,
  height: 12,
  borderRadius: 9,
  border: '3px solid #fff',
  background: '#1a74d3',
  boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
};

function createSpot(interactive: boolean) {
  const content = document.createElement('div');
  // Without a size of its own the icon is as large as its content; Leaflet would otherwise make it
  // a small fixed square.
  const icon = divIcon({ html: content, className: '', iconSize: undefined });
  return { content, marker: createMarker([0, 0], { icon, interactive, keyboard: false }) };
}

export function MapMarker(props: MapMarkerProps) {
  const { position, title, description, onPress, onTop = false, centred = false, children } = props;
  const { label = title, turn, glide } = props;
  const { latitude, longitude } = useGlide(position, glide);
  const map = useContext(DrawnMap);
  // One Leaflet marker serves for the component's whole life. Whether it can be pressed is settled
  // at the first render, by the handler and the title it has then.
  const [{ content, marker }] = useState(() => createSpot(onPress !== undefined || title !== undefined));
  const press = useEffectEvent(() => onPress?.());

  // Effects run in their order here, so the marker has left its first place at [0, 0] before it is
  // added below.
  useEffect(() => void marker.setLatLng([latitude, longitude]), [marker, latitude, longitude]);
  // Leaflet stacks markers by how far down the map they are; the large offset outweighs that.
  useEffect(() => void marker.setZIndexOffset(onTop ? 10_000 : 0), [marker, onTop]);
  useEffect(() => {
    if (!map) return;
    // Not the browser's click: that also ends a drag of the map.
    const onClick = () => press();
    marker.on('click', onClick).addTo(map);
    // It exists only since `addTo`. The percentages below refer to its own size, so the middle of
    // its foot, or its centre, stays on the position however large the content grows.
    const element = marker.getElement()!;
    // Leaflet needs `transform` for itself.
    element.style.translate = centred ? '-50% -50%' : '-50% -100%';
    if (label) {
      element.role = 'button';
      element.ariaLabel = label;
    }
    return () => void marker.off('click', onClick).remove();
  }, [map, marker, centred, label]);
  useEffect(() => {
    if (!map || !title) return;
    const words = document.createElement('div');
    Object.assign(words.style, Fonts.fontRegular);
    const heading = document.createElement('strong');
    heading.textContent = title;
    // Strings are appended as text, so characters such as < in a description show as they are.
    words.append(heading, document.createElement('br'), description ?? '');
    const box = popup({ closeButton: false, maxWidth: 200 }).setContent(words);
    // The height is measured at the press, since a picture may have loaded in the meantime. The
    // popup's tip goes to the marker's upper edge: for one 40 high that is 40 above the position,
    // or 20 when it is centred.
    const show = () => {
      const { offsetHeight } = marker.getElement()!;
      box.options.offset = [0, centred ? -offsetHeight / 2 : -offsetHeight];
      box.setLatLng(marker.getLatLng()).openOn(map);
    };
    marker.on('click', show);
    return () => {
      marker.off('click', show);
      box.remove();
    };
  }, [map, marker, centred, title, description]);

  const turned = turn === undefined ? children : <div style={{ rotate: `${turn}deg` }}>{children}</div>;
  // `content` is there from the first render, so the children are rendered even before the marker
  // is on a map.
  return createPortal(turned, content);
}

export function MapLine({ points, color, width }: MapLineProps) {
  const map = useContext(DrawnMap);
  // A new `points` array replaces the line even when its corners are the same, so a caller with a
  // long line does well to keep the array.
  useEffect(() => {
    if (!map) return;
    const corners = points.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
    const line = polyline(corners, { color, weight: width, interactive: false }).addTo(map);
    return () => void line.remove();
  }, [map, points, color, width]);
  return null;
}
