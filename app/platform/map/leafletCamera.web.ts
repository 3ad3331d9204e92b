import leaflet, { type LatLngExpression, type Map as Leaflet } from 'leaflet';
import type { Coordinate, MapHandle, MapRegion, MapViewProps } from './mapTypes';

export const toLatLng = ({ latitude, longitude }: Coordinate): LatLngExpression => [latitude, longitude];

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };

/** Whether anything is visible between the paddings. Moving the camera of a hidden map, which has no size, throws. */
export function hasRoom(map: Leaflet, { top, right, bottom, left } = NO_PADDING): boolean {
  const { x, y } = map.getSize();
  return x > left + right && y > top + bottom;
}

const isMotionReduced = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

const USUAL_FLIGHT = 500;

/** A camera that shows what the app asks for until the traveller moves the map. */
export function createLeafletCamera(map: Leaflet, getPadding: () => MapViewProps['mapPadding']) {
  let sentTo: MapRegion | undefined;
  const animateToRegion: MapHandle['animateToRegion'] = (region, duration = USUAL_FLIGHT) => {
    sentTo = region;
    const padding = getPadding() ?? NO_PADDING;
    if (!hasRoom(map, padding)) return; // `fitAgain` does it once there is room
    const { top, right, bottom, left } = padding;
    const room = { paddingTopLeft: leaflet.point(left, top), paddingBottomRight: leaflet.point(right, bottom) };
    if (duration === 0 || isMotionReduced()) map.fitBounds(toBounds(region), { ...room, animate: false });
    else map.flyToBounds(toBounds(region), { ...room, duration: duration / 1000 });
  };
  const moveCameraTo: MapHandle['moveCameraTo'] = (center, zoom, duration = USUAL_FLIGHT) => {
    sentTo = undefined;
    const padding = getPadding() ?? NO_PADDING;
    const { top, right, bottom, left } = padding;
    const middle = map.project(toLatLng(center), zoom).subtract([(left - right) / 2, (top - bottom) / 2]);
    const shown = map.unproject(middle, zoom);
    if (duration === 0 || isMotionReduced() || !hasRoom(map, padding)) map.setView(shown, zoom, { animate: false });
    else map.flyTo(shown, zoom, { duration: duration / 1000 });
  };
  return {
    animateToRegion,
    moveCameraTo,
    takeOver() {
      sentTo = undefined;
    },
    /** Call it when the map's size has changed. */
    fitAgain() {
      if (sentTo) animateToRegion(sentTo, 0);
    },
  };
}
