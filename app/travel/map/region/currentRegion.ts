import { useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../../../core/session/createSimpleStateStore';
import type { Coordinate, MapRegion } from '../../../platform/map/mapTypes';
import { getZoom } from '../../../platform/map/zoom';

/** The visible region of the map that moved last. All maps of the app share it. */
const currentRegion = createSimpleStateStore<MapRegion | undefined>(undefined, 'phone');

export const useCurrentRegion = (): MapRegion | undefined =>
  useSyncExternalStore(currentRegion.subscribe, currentRegion.get, currentRegion.get);

const setCurrentRegion = (region: MapRegion): void => currentRegion.set(region);

export const useSetCurrentRegion = () => setCurrentRegion;

/** Includes a margin of one map's width and height, so that places are drawn before a drag reveals them. */
const isNearView = ({ latitude, longitude }: Coordinate, region: MapRegion) =>
  Math.abs(latitude - region.latitude) <= region.latitudeDelta * 1.5 &&
  Math.abs(longitude - region.longitude) <= region.longitudeDelta * 1.5;

/**
 * Whether the zoom level is between the two, both included, and the place, if given, is in or near the visible part.
 * Re-renders only when the result changes, as the region changes with every frame of a drag.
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
