/*
 * Gives a screen a map ref and functions that move the camera, which all end in `animateToRegion`
 * and do nothing while no map is attached. The result is memoized, so effects can depend on it.
 */
import { useMemo, useRef } from 'react';
import type { Coordinate, MapHandle, MapRegion } from '../../../platform/map/mapTypes';
import { getBoundingBoxWithCenterCoordinate } from '../../../travel/map/region/mapRegion';
import { useMutableLocation } from '../../../travel/places/position/useLocation';
import { MAP_CURRENT_POSITION_DELTA } from '../departureBoardRules';

const USUAL_DURATION = 500;

/** Controls the camera of the map that `mapRef` is attached to. */
export function useAnimateMapToRegion() {
  const mapRef = useRef<MapHandle>(null);
  const location = useMutableLocation();
  return useMemo(() => {
    const animateToRegion = (region: MapRegion, duration = USUAL_DURATION) =>
      mapRef.current?.animateToRegion(region, duration);
    const animateToPosition = (coordinate: Coordinate, delta: number, duration = USUAL_DURATION) =>
      animateToRegion(getBoundingBoxWithCenterCoordinate(coordinate, delta), duration);
    const animateToCurrentPosition = (duration = USUAL_DURATION) => {
      // Reads the ref at the time of the call, so a new position needs no new functions. Without a
      // successful position the camera stays where it is.
      const latest = location.current;
      if (latest.status === 'success') animateToPosition(latest.location, MAP_CURRENT_POSITION_DELTA, duration);
    };
    return { mapRef, animateToRegion, animateToPosition, animateToCurrentPosition };
  }, [location]);
}
