import { useMemo } from 'react';
import type { Coordinate } from '../../../platform/map/mapTypes';

/** Returns the same object as long as the numbers don't change. */
export const useMemoCoordinate = (latitude: number, longitude: number): Coordinate =>
  useMemo(() => ({ latitude, longitude }), [latitude, longitude]);
