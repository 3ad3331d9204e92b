import { useSyncExternalStore } from 'react';
import { createSimpleStateStore } from '../../../core/session/createSimpleStateStore';
import type { MapRegion } from '../../../platform/map/mapTypes';
import { getZoom } from '../../../platform/map/zoom';

/** What the map shows that moved last. There is one for the whole app. */
const currentRegion = createSimpleStateStore<MapRegion | undefined>(undefined, 'phone');

export const useCurrentRegion = (): MapRegion | undefined =>
  useSyncExternalStore(currentRegion.subscribe, currentRegion.get, currentRegion.get);

const setCurrentRegion = (region: MapRegion): void => currentRegion.set(region);

export const useSetCurrentRegion = () => setCurrentRegion;

/**
 * Whether the map is zoomed to a level of the window, whose ends belong to it. Draws anew only when the answer changes, for the
 * region changes at each frame of a drag. Levels are the same all over the map.
 */
export function useIsZoomLevelBetween(minLevel: number, maxLevel: number): boolean {
  const isBetween = () => {
    const region = currentRegion.get();
    if (!region) return false;
    const zoom = getZoom(region.longitudeDelta);
    return zoom >= minLevel && zoom <= maxLevel;
  };
  return useSyncExternalStore(currentRegion.subscribe, isBetween, isBetween);
}
