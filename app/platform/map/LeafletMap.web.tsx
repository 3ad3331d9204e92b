import leaflet from 'leaflet';
import { type ComponentRef, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { getMapTiles } from '../buildSettings';
import { LeafletContext } from './LeafletContext';
import { hasRoom } from './leafletCamera';
import { addLeafletStyles } from './leafletStyles';
import type { MapHandle, MapViewProps } from './mapTypes';
import { openLeaflet, readRegion } from './openLeaflet';
import { UserDot } from './UserDot';

const NO_CAMERA: MapHandle = { animateToRegion() {}, moveCameraTo() {} };

export function LeafletMap(props: MapViewProps) {
  const { ref, style, mapType = 'standard', showsUserLocation = false, children } = props;
  const element = useRef<ComponentRef<typeof View>>(null);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  // The map is created once and kept while the component is mounted.
  const [shown, setShown] = useState<ReturnType<typeof openLeaflet>>();
  useLayoutEffect(() => {
    addLeafletStyles();
    const opened = openLeaflet(element.current as unknown as HTMLElement, latest);
    setShown(opened);
    return opened.close;
  }, []);
  const map = shown?.map;

  useEffect(() => {
    if (!map) return;
    const tiles = getMapTiles();
    const layer = leaflet.tileLayer(mapType === 'standard' ? tiles.standard : tiles.satellite, { maxZoom: 19 });
    layer.addTo(map);
    return () => void layer.remove();
  }, [map, mapType]);

  useEffect(() => {
    if (!map) return;
    if (hasRoom(map)) latest.current.onRegionChange?.(readRegion(map));
    latest.current.onMapReady?.();
  }, [map]);

  useImperativeHandle(ref, () => shown?.camera ?? NO_CAMERA, [shown]);

  return (
    <View ref={element} style={style} aria-hidden>
      {shown && (
        <LeafletContext.Provider value={shown}>
          {showsUserLocation && <UserDot />}
          {children}
        </LeafletContext.Provider>
      )}
    </View>
  );
}
