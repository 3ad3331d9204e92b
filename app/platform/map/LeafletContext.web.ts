import type { Map as Leaflet } from 'leaflet';
import { createContext } from 'react';

/**
 * The Leaflet package and the current map. Components that draw on the map take the package from here, so that only the
 * map itself imports it.
 */
export const LeafletContext = createContext<{ leaflet: typeof import('leaflet'); map: Leaflet } | undefined>(undefined);
