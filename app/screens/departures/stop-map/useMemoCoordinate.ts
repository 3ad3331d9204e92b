import { useMemo } from 'react';
import type { Coordinate } from '../../../platform/map/mapTypes';

/** The same record for as long as the numbers are the same. */
export const useMemoCoordinate = (latitude: number, longitude: number): Coordinate =>
  useMemo(() => ({ latitude, longitude }), [latitude, longitude]);
