import type { Map as Leaflet } from 'leaflet';
import { createContext } from 'react';

/** The package and one of its maps. Whoever draws there takes both from here, so that only the map itself loads the package. */
export const LeafletContext = createContext<{ leaflet: typeof import('leaflet'); map: Leaflet } | undefined>(undefined);
