import { useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../../../core/session/createSimpleStateStore';
import type { Coordinate, MapRegion } from '../../../platform/map/mapTypes';
import { getZoom } from '../../../platform/map/zoom';

/** What the map shows that moved last. There is one for the whole app. */
const currentRegion = createSimpleStateStore<MapRegion | undefined>(undefined, 'phone');

export const useCurrentRegion = (): MapRegion | undefined =>
  useSyncExternalStore(currentRegion.subscribe, currentRegion.get, currentRegion.get);

const setCurrentRegion = (region: MapRegion): void => currentRegion.set(region);

export const useSetCurrentRegion = () => setCurrentRegion;

/** Within a map's width or height of what is seen, so that a drag finds it drawn. */
const isNearView = ({ latitude, longitude }: Coordinate, region: MapRegion) =>
  Math.abs(latitude - region.latitude) <= region.latitudeDelta * 1.5 &&
  Math.abs(longitude - region.longitude) <= region.longitudeDelta * 1.5;

/**
 * Whether the map is zoomed to a level of the window, whose ends belong to it, and shows the place, if one is given, or nearly
 * so. Draws anew only when the answer changes, for the region changes at each frame of a drag. Levels are the same all over
 * the map.
 */
export function useIsZoomLevelBetween(minLevel: number, maxLevel: number, place?: Coordinate): boolean {
  const isBetween = () => {
    const region = currentRegion.get();
    if (!region || (place && !isNearView(place, region))) return false;
    const zoom = getZoom(region.longitudeDelta);
    return zoom >= minLevel && zoom <= maxLevel;
  };
  return useSyncExternalStore(currentRegion.subscribe, isBetween, isBetween);
}
