import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import type NativeMap from 'react-native-maps';
import type { Coordinate, MapHandle, MapRegion, MapViewProps } from './mapTypes';
import { getLongitudeDelta } from './zoom';

/** Apple's maps have regions instead of zoom levels. */
const toRegion = ({ latitude, longitude }: Coordinate, zoom: number): MapRegion => {
  const longitudeDelta = getLongitudeDelta(zoom);
  return { latitude, longitude, latitudeDelta: longitudeDelta * Math.cos((latitude * Math.PI) / 180), longitudeDelta };
};

/** Milliseconds until Android has applied a new padding. */
const UNTIL_EDGES_COUNT = 100;

interface CameraOptions {
  initialRegion: MapRegion | undefined;
  padding: MapViewProps['mapPadding'];
}

/** Shows what the app asks for, again if the phone has lost it, until the traveller moves the map. */
export function useNativeCamera(ref: Ref<MapHandle> | undefined, { initialRegion, padding }: CameraOptions) {
  const map = useRef<NativeMap>(null);
  const isReady = useRef(false);
  const sentTo = useRef<MapRegion>(undefined);
  const isTaken = useRef(false);
  useImperativeHandle(ref, () => {
    const show = (region: MapRegion, duration?: number) => {
      sentTo.current = region;
      isTaken.current = false;
      if (isReady.current) map.current?.animateToRegion(region, duration);
    };
    return {
      animateToRegion: show,
      moveCameraTo: (center, zoom, duration) => show(toRegion(center, zoom), duration),
    };
  }, []);
  const showAgain = () => {
    const region = sentTo.current ?? initialRegion;
    if (region && isReady.current && !isTaken.current) map.current?.animateToRegion(region, 0);
  };
  // Android moves the camera before it applies a padding that changed at the same time, so move it again afterwards.
  const fitToEdges = useEffectEvent(showAgain);
  const edges = Object.values(padding ?? {}).join();
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const timer = setTimeout(() => fitToEdges(), UNTIL_EDGES_COUNT);
    return () => clearTimeout(timer);
  }, [edges]);
  return {
    map,
    /**
     * Call it when the map is ready, also after the screen was covered: Android then starts over. Earlier camera moves
     * are lost (Android) or undone by the initial region (iOS), and Android ignores the padding for that region.
     */
    begin() {
      isReady.current = true;
      showAgain();
    },
    takeOver() {
      isTaken.current = true;
    },
  };
}
