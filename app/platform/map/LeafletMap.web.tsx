import leaflet, { type LatLngExpression, type Map as Leaflet } from 'leaflet';
import {
  type ComponentRef,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { getMapTiles } from '../buildSettings';
import { LeafletContext } from './LeafletContext';
import { addLeafletStyles } from './leafletStyles';
import type { Coordinate, MapRegion, MapViewProps } from './mapTypes';
import { UserDot } from './UserDot';
import { getZoom } from './zoom';

const toLatLng = ({ latitude, longitude }: Coordinate): LatLngExpression => [latitude, longitude];

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

function readRegion(map: Leaflet): MapRegion {
  const [center, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Nothing in here takes the focus: screen readers don't see the map. */
const createMap = (element: HTMLElement, { minDelta, maxDelta }: MapViewProps) =>
  leaflet.map(element, {
    keyboard: false,
    zoomControl: false,
    attributionControl: false,
    zoomSnap: 0,
    maxZoom: minDelta ? getZoom(minDelta) : 19,
    minZoom: maxDelta ? getZoom(maxDelta) : 3,
  });

/** A hidden map has no size. Sent anywhere, it would end at no place at all and throw. */
function hasRoom(map: Leaflet, { top, right, bottom, left }: Required<MapViewProps>['mapPadding']): boolean {
  const { x, y } = map.getSize();
  return x > left + right && y > top + bottom;
}

const isMotionReduced = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

const WORLD: MapRegion = { latitude: 30, longitude: 0, latitudeDelta: 120, longitudeDelta: 300 };
const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };
const USUAL_FLIGHT = 500;

export function LeafletMap(props: MapViewProps) {
  const { ref, style, initialRegion, mapType = 'standard', showsUserLocation = false, children } = props;
  const element = useRef<ComponentRef<typeof View>>(null);
  const [map, setMap] = useState<Leaflet>();
  const context = useMemo(() => map && { leaflet, map }, [map]);
  const latest = useRef(props);
  /** Where the app sent the camera, until the traveller takes it over. */
  const sentTo = useRef(initialRegion);
  useLayoutEffect(() => {
    latest.current = props;
  });

  const show = useCallback((shown: Leaflet, region: MapRegion, duration = USUAL_FLIGHT) => {
    sentTo.current = region;
    const padding = latest.current.mapPadding ?? NO_PADDING;
    if (!hasRoom(shown, padding)) return; // it goes there once it has
    const { top, right, bottom, left } = padding;
    const room = { paddingTopLeft: leaflet.point(left, top), paddingBottomRight: leaflet.point(right, bottom) };
    if (duration === 0 || isMotionReduced()) shown.fitBounds(toBounds(region), { ...room, animate: false });
    else shown.flyToBounds(toBounds(region), { ...room, duration: duration / 1000 });
  }, []);

  // One map for as long as it is shown.
  useLayoutEffect(() => {
    const container = element.current as unknown as HTMLElement;
    addLeafletStyles();
    const created = createMap(container, latest.current);
    const { initialRegion: region = WORLD } = latest.current;
    created.setView(toLatLng(region), created.getMinZoom());
    show(created, region, 0);
    created.on('move', () => latest.current.onRegionChange?.(readRegion(created)));
    created.on('moveend', () => latest.current.onRegionChangeComplete?.(readRegion(created)));
    created.on('click', ({ latlng }) => latest.current.onPress?.({ latitude: latlng.lat, longitude: latlng.lng }));
    const takeOver = () => {
      sentTo.current = undefined;
      latest.current.onTouchStart?.();
    };
    container.addEventListener('pointerdown', takeOver);
    container.addEventListener('wheel', takeOver, { passive: true });
    const observer = new ResizeObserver(() => {
      if (container.clientWidth === 0) return; // hidden: it stays as it was
      created.invalidateSize({ animate: false });
      if (sentTo.current) show(created, sentTo.current, 0);
    });
    observer.observe(container);
    setMap(created);
    return () => {
      observer.disconnect();
      // It would still zoom after a last turn of the wheel.
      clearTimeout((created.scrollWheelZoom as unknown as { _timer?: ReturnType<typeof setTimeout> })._timer);
      created.remove();
    };
  }, [show]);

  useEffect(() => {
    if (!map) return;
    const tiles = getMapTiles();
    const layer = leaflet.tileLayer(mapType === 'standard' ? tiles.standard : tiles.satellite, { maxZoom: 19 });
    layer.addTo(map);
    return () => void layer.remove();
  }, [map, mapType]);

  useEffect(() => {
    if (!map) return;
    if (hasRoom(map, NO_PADDING)) latest.current.onRegionChange?.(readRegion(map));
    latest.current.onMapReady?.();
  }, [map]);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => map && show(map, region, duration),
      moveCameraTo(center, zoom, duration = USUAL_FLIGHT) {
        if (!map) return;
        sentTo.current = undefined;
        const padding = latest.current.mapPadding ?? NO_PADDING;
        const { top, right, bottom, left } = padding;
        const middle = map.project(toLatLng(center), zoom).subtract([(left - right) / 2, (top - bottom) / 2]);
        const shown = map.unproject(middle, zoom);
        if (duration === 0 || isMotionReduced() || !hasRoom(map, padding)) map.setView(shown, zoom, { animate: false });
        else map.flyTo(shown, zoom, { duration: duration / 1000 });
      },
    }),
    [map, show],
  );

  return (
    <View ref={element} style={style} aria-hidden>
      {context && (
        <LeafletContext.Provider value={context}>
          {showsUserLocation && <UserDot />}
          {children}
        </LeafletContext.Provider>
      )}
    </View>
  );
}
