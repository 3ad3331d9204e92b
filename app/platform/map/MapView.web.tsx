import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { MapViewProps } from './mapTypes';

export { MapDisc, MapLine, MapPin, useRedrawPin } from './mapDrawings';

let loaded: ComponentType<MapViewProps> | undefined;
const UNTIL_NEXT_TRY = 3000;

/** The map's code is loaded with the first map. Until then the area has the colour of the sea. */
export function MapView(props: MapViewProps) {
  const [LoadedMap, setLoadedMap] = useState(() => loaded);
  useEffect(() => {
    if (LoadedMap) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    const load = () =>
      import('./LeafletMap').then(
        ({ LeafletMap }) => {
          loaded = LeafletMap;
          if (!isGone) setLoadedMap(() => LeafletMap);
        },
        () => {
          if (!isGone) timer = setTimeout(load, UNTIL_NEXT_TRY);
        },
      );
    load();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [LoadedMap]);
  return LoadedMap ? <LoadedMap {...props} /> : <View style={[props.style, { backgroundColor: '#cfe3ec' }]} />;
}
