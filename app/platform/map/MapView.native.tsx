import { createContext, type ReactNode, useContext, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { useIsScreenInFront } from '../useIsScreenInFront';
import type { Coordinate, MapDiscProps, MapLineProps, MapPinProps, MapRegion, MapViewProps } from './mapTypes';
import { getLongitudeDelta, getZoom } from './zoom';

/** The package throws as soon as it is loaded where the host lacks its native part. */
const loadMaps = (): typeof import('react-native-maps') => require('react-native-maps');

/** Apple's maps know no zoom, only regions. */
const toRegion = ({ latitude, longitude }: Coordinate, zoom: number): MapRegion => {
  const longitudeDelta = getLongitudeDelta(zoom);
  return { latitude, longitude, latitudeDelta: longitudeDelta * Math.cos((latitude * Math.PI) / 180), longitudeDelta };
};

export function MapView({
  ref,
  minDelta,
  maxDelta,
  isTurnable = true,
  showsUserLocation = false,
  onRegionChange,
  onRegionChangeComplete,
  onPress,
  children,
  ...props
}: MapViewProps) {
  const { default: NativeMap } = loadMaps();
  const map = useRef<InstanceType<typeof NativeMap>>(null);
  const isSeen = useIsScreenInFront();
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
      moveCameraTo: (center, zoom, duration) => map.current?.animateToRegion(toRegion(center, zoom), duration),
    }),
    [],
  );
  return (
    <NativeMap
      ref={map}
      {...props}
      // Below another screen, too, the map would have the phone look for the traveller every few seconds.
      showsUserLocation={showsUserLocation && isSeen}
      // Google's maps know zoom levels, Apple's know spans.
      {...(minDelta && { minDelta, maxZoomLevel: Math.round(getZoom(minDelta)) })}
      {...(maxDelta && { maxDelta, minZoomLevel: Math.round(getZoom(maxDelta)) })}
      onRegionChange={(region) => onRegionChange?.(region)}
      onRegionChangeComplete={(region) => onRegionChangeComplete?.(region)}
      onPress={({ nativeEvent }) => {
        // Android also reports the presses on markers here.
        if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
      }}
      rotateEnabled={isTurnable}
      pitchEnabled={isTurnable}
      showsPointsOfInterests={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      {children}
    </NativeMap>
  );
}

const SAME_PRESS = 500;

/** Phones report a press, the selection that follows from it, or both. */
function useOnceAPress(onPress: (() => void) | undefined) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  if (!onPress) return {};
  const report = () => {
    const isSame = Date.now() - last.current < SAME_PRESS;
    last.current = Date.now();
    if (!isSame) onPress();
  };
  return { onPress: report, onSelect: report };
}

const RedrawContext = createContext(() => {});

/** Android keeps a picture of a pin's view. Whatever moves in there calls this at each step. */
export const useRedrawPin = (): (() => void) => useContext(RedrawContext);

export function MapPin({ anchor = { x: 0.5, y: 0.5 }, onPress, children, ...props }: MapPinProps) {
  const { Marker } = loadMaps();
  const marker = useRef<InstanceType<typeof Marker>>(null);
  const redraw = useRef(() => marker.current?.redraw()).current;
  return (
    <Marker
      ref={marker}
      {...props}
      anchor={anchor}
      centerOffset={{ x: 0, y: 0 }}
      pointerEvents="auto"
      {...useOnceAPress(onPress)}
    >
      <Redrawn redraw={Platform.OS === 'android' ? redraw : doNothing}>{children}</Redrawn>
    </Marker>
  );
}

const doNothing = () => {};

const Redrawn = ({ redraw, children }: { redraw: () => void; children: ReactNode }) => (
  <RedrawContext.Provider value={redraw}>{children}</RedrawContext.Provider>
);

export function MapLine({ coordinates, color, width, dashPattern, onPress }: MapLineProps) {
  const { Polyline } = loadMaps();
  return (
    <Polyline
      coordinates={coordinates}
      strokeColor={color}
      strokeWidth={width}
      lineCap="round"
      lineJoin="round"
      {...(dashPattern && { lineDashPattern: dashPattern })}
      {...(onPress && { tappable: true, onPress })}
    />
  );
}

export function MapDisc({ center, radius, color }: MapDiscProps) {
  const { Circle } = loadMaps();
  return <Circle center={center} radius={radius} fillColor={color} strokeColor={color} />;
}
