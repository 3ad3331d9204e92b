import leaflet, { type Map as Leaflet } from 'leaflet';
import type { RefObject } from 'react';
import { createLeafletCamera, toLatLng } from './leafletCamera';
import type { MapRegion, MapViewProps } from './mapTypes';
import { getZoom } from './zoom';

const WORLD: MapRegion = { latitude: 30, longitude: 0, latitudeDelta: 120, longitudeDelta: 300 };

export function readRegion(map: Leaflet): MapRegion {
  const [center, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Nothing on the map is focusable, since it is hidden from screen readers. */
const createMap = (element: HTMLElement, { minDelta, maxDelta }: MapViewProps) =>
  leaflet.map(element, {
    keyboard: false,
    zoomControl: false,
    attributionControl: false,
    zoomSnap: 0,
    maxZoom: minDelta ? getZoom(minDelta) : 19,
    minZoom: maxDelta ? getZoom(maxDelta) : 3,
  });

/** Opens a map that fills its element. Events go to the callbacks of the current `owner`. */
export function openLeaflet(element: HTMLElement, owner: RefObject<MapViewProps>) {
  const map = createMap(element, owner.current);
  const camera = createLeafletCamera(map, () => owner.current.mapPadding);
  const { initialRegion = WORLD } = owner.current;
  map.setView(toLatLng(initialRegion), map.getMinZoom());
  camera.animateToRegion(initialRegion, 0);

  map.on('move', () => owner.current.onRegionChange?.(readRegion(map)));
  map.on('moveend', () => owner.current.onRegionChangeComplete?.(readRegion(map)));
  map.on('click', ({ latlng }) => owner.current.onPress?.({ latitude: latlng.lat, longitude: latlng.lng }));
  const takeOver = () => {
    camera.takeOver();
    owner.current.onTouchStart?.();
  };
  element.addEventListener('pointerdown', takeOver);
  element.addEventListener('wheel', takeOver, { passive: true });
  const observer = new ResizeObserver(() => {
    if (element.clientWidth === 0) return; // hidden: keep the camera as it is
    map.invalidateSize({ animate: false });
    camera.fitAgain();
  });
  observer.observe(element);

  const close = () => {
    observer.disconnect();
    // A pending scroll-wheel zoom would otherwise run after the map is removed.
    clearTimeout((map.scrollWheelZoom as unknown as { _timer?: ReturnType<typeof setTimeout> })._timer);
    map.remove();
  };
  return { leaflet, map, camera, close };
}
