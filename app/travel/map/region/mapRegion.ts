import type { Coordinate, MapRegion } from '../../../platform/map/mapTypes';

/** Southern and central Norway, shown when the traveller's position isn't known. */
export const FALLBACK_MAP_REGION: MapRegion = {
  latitude: 61.67381498863543,
  longitude: 11.33237305333688,
  latitudeDelta: 8.694400872003705,
  longitudeDelta: 17.311791482828454,
};

export const getBoundingBoxWithCenterCoordinate = ({ latitude, longitude }: Coordinate, delta: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});
