import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { type LayoutRectangle, Platform, View } from 'react-native';
import { useIsScreenInFront } from '../useIsScreenInFront';
import type { MapDiscProps, MapLineProps, MapPinProps, MapViewProps } from './mapTypes';
import { useNativeCamera } from './useNativeCamera';
import { getZoom } from './zoom';

/** The package throws on import if the host lacks its native module. */
const loadMaps = (): typeof import('react-native-maps') => require('react-native-maps');

/**
 * Google's maps take zoom levels, Apple's take spans. Apple's zoom levels are off by one and would limit the map as
 * well.
 */
const getLimits = ({ minDelta, maxDelta }: Pick<MapViewProps, 'minDelta' | 'maxDelta'>) =>
  Platform.OS === 'ios'
    ? { ...(minDelta && { minDelta }), ...(maxDelta && { maxDelta }) }
    : {
        ...(minDelta && { maxZoomLevel: Math.round(getZoom(minDelta)) }),
        ...(maxDelta && { minZoomLevel: Math.round(getZoom(maxDelta)) }),
      };

/**
 * Drops the padding if it would cover the whole map, as in a small part of the screen: Android's map crashes when it
 * has to fit something into no space.
 */
function getPadding(size: LayoutRectangle | undefined, padding: MapViewProps['mapPadding']) {
  if (!size || !padding) return padding;
  const { top, right, bottom, left } = padding;
  const hasRoom = size.width > left + right && size.height > top + bottom;
  return hasRoom ? padding : { top: 0, right: 0, bottom: 0, left: 0 };
}

export function MapView({
  ref,
  minDelta,
  maxDelta,
  isTurnable = true,
  showsUserLocation = false,
  onRegionChange,
  onRegionChangeComplete,
  onTouchStart,
  onMapReady,
  onPress,
  mapPadding,
  children,
  ...props
}: MapViewProps) {
  const { default: NativeMap } = loadMaps();
  const isSeen = useIsScreenInFront();
  const [size, setSize] = useState<LayoutRectangle>();
  const padding = getPadding(size, mapPadding);
  const camera = useNativeCamera(ref, { initialRegion: props.initialRegion, padding });
  return (
    <NativeMap
      ref={camera.map}
      {...props}
      {...(padding && { mapPadding: padding })}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      // Off while another screen covers the map, or the phone would determine the position every few seconds.
      showsUserLocation={showsUserLocation && isSeen}
      {...getLimits({ minDelta, maxDelta })}
      onMapReady={() => {
        camera.begin();
        onMapReady?.();
      }}
      onTouchStart={() => {
        camera.takeOver();
        onTouchStart?.();
      }}
      onRegionChange={(region) => onRegionChange?.(region)}
      onRegionChangeComplete={(region) => {
        // While the app moves the camera, iOS only reports the end of the movement.
        onRegionChange?.(region);
        onRegionChangeComplete?.(region);
      }}
      onPress={({ nativeEvent }) => {
        // Android reports presses on markers here as well.
        if (nativeEvent.action !== 'marker-press') onPress?.(nativeEvent.coordinate);
      }}
      rotateEnabled={isTurnable}
      pitchEnabled={isTurnable}
      showsPointsOfInterests={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      userInterfaceStyle="light"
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

/** A press is reported as press, as selection, or as both; this makes it one call. */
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

/** Android shows a snapshot of a pin's view. Animated content must call this function at each step. */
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
      <Redrawn redraw={Platform.OS === 'android' ? redraw : doNothing}>
        {/* Both platforms take a pin's position and size from its first native view, so this view must not be optimised
            away. */}
        <View collapsable={false}>{children}</View>
      </Redrawn>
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
