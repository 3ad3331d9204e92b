/*
 * Draws a map from plain lists of lines, circles and markers, and moves its camera when the caller
 * passes a new region. The map's handle is kept in state, from where it serves both the camera
 * effect and the caller's `mapRef`.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MapDisc, MapView } from '../../../platform/map/MapView';
import type { MapHandle, MapRegion, MapViewProps } from '../../../platform/map/mapTypes';
import { MAP_STYLE, type MapCircle, type MapMarker, type MapPolyline } from '../../../travel/map/drawing/mapShapes';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { PlatformSpecificMarker } from './PlatformSpecificMarker';
import { Polylines } from './Polylines';

interface MapViewWrapperProps extends Omit<MapViewProps, 'ref' | 'initialRegion' | 'onPress' | 'children'> {
  polylines?: MapPolyline[];
  circles?: MapCircle[];
  markers?: MapMarker[];
  initialBoundingBox?: MapRegion | undefined;
  /** The camera moves whenever this changes. */
  boundingBox?: MapRegion | undefined;
  onMapPress?: MapViewProps['onPress'];
  mapRef?: Ref<MapHandle>;
  /** Shows the traveller's position, if the app has access to it. */
  showUserLocation?: boolean;
}

/**
 * Markers without a key of their own are told apart by position, such as `59.9-10.7`. Two of them
 * at the same place would share a key, so such markers need their own. A moving marker needs one
 * too, or each move would mount it anew.
 */
const getKey = ({ key, coordinate }: MapMarker) => key ?? `${coordinate.latitude}-${coordinate.longitude}`;

/** A map with the given lines, circles and markers. */
export function MapViewWrapper({
  polylines = [],
  circles = [],
  markers = [],
  initialBoundingBox,
  boundingBox,
  onMapPress,
  mapRef,
  showUserLocation = true,
  ...props
}: MapViewWrapperProps) {
  // State instead of a ref, so that the effect runs again once the map exists. A region that was
  // passed before then isn't lost.
  const [map, setMap] = useState<MapHandle | null>(null);
  const { status } = useLocationAuthorization();
  // The handle is null until the map is mounted, despite the cast, so callers must allow for that.
  useImperativeHandle(mapRef, () => map as MapHandle, [map]);
  // Regions are compared by identity: a new object with the same numbers moves the camera again,
  // for example after the traveller has panned away.
  useEffect(() => {
    if (boundingBox) map?.animateToRegion(boundingBox);
  }, [boundingBox, map]);
  return (
    <MapView
      ref={setMap}
      customMapStyle={MAP_STYLE}
      initialRegion={initialBoundingBox}
      showsUserLocation={showUserLocation && status === 'authorized'}
      style={StyleSheet.absoluteFill}
      onPress={onMapPress}
      {...props}
    >
      <Polylines polylines={polylines} />
      {circles.map(({ coordinate, ...circle }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: circles keep their places
        <MapDisc key={index} center={coordinate} {...circle} />
      ))}
      {markers.map((marker) => (
        <PlatformSpecificMarker key={getKey(marker)} marker={marker} />
      ))}
    </MapView>
  );
}
