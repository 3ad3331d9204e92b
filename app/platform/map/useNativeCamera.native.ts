import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import type NativeMap from 'react-native-maps';
import type { Coordinate, MapHandle, MapRegion, MapViewProps } from './mapTypes';
import { getLongitudeDelta } from './zoom';

/** Apple's maps know no zoom, only regions. */
const toRegion = ({ latitude, longitude }: Coordinate, zoom: number): MapRegion => {
  const longitudeDelta = getLongitudeDelta(zoom);
  return { latitude, longitude, latitudeDelta: longitudeDelta * Math.cos((latitude * Math.PI) / 180), longitudeDelta };
};

/** Milliseconds in which Android draws what has changed. */
const UNTIL_EDGES_COUNT = 100;

interface CameraOptions {
  initialRegion: MapRegion | undefined;
  padding: MapViewProps['mapPadding'];
}

/** Goes where the app sends it, and there again whenever the phone has lost that, until the traveller takes it over. */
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
  // Android moves the camera before it learns of the edges that changed with the region.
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
     * For a map that is ready. What the camera was told before is lost: Android ignores it, iOS goes to the first region after
     * it. Android fits that region into the whole view, whatever covers its edges, and it begins anew whenever the screen comes
     * back from below another one, as it was when it was covered.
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
