import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../../design-system/theme';
import { isMapAvailable } from '../../../platform/map/isMapAvailable';
import { MapView } from '../../../platform/map/MapView';
import type { Coordinate, MapHandle } from '../../../platform/map/mapTypes';
import { MAP_STYLE } from '../../../travel/map/drawing/mapShapes';
import { useSetCurrentRegion } from '../../../travel/map/region/currentRegion';
import { getBoundingBoxWithCenterCoordinate } from '../../../travel/map/region/mapRegion';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { getStreetAndNumber, type TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { TaxiMarker } from './TaxiMarker';
import { TaxiTextMarker } from './TaxiTextMarker';

export const CAMERA_ZOOM = 15;
/** Duration of a camera movement, in milliseconds. */
export const CAMERA_DURATION = 1000;
/** Keeps the camera's target clear of the panel at the bottom. */
const MAP_PADDING = { top: 0, bottom: 280, left: 30, right: 30 };

interface TaxiTrackingMapProps {
  ref: Ref<MapHandle>;
  route: TaxiRoute;
  car: Coordinate | undefined;
  /** Whether the camera follows the car. Until there is a car, it shows the pickup address. */
  isFollowing: boolean;
  onTouchStart: () => void;
}

/** A map with the car, the pickup and the destination. */
export const TaxiTrackingMap = (props: TaxiTrackingMapProps) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: theme.colors['green.50'] }]}>
    {isMapAvailable ? <TrackingMap {...props} /> : null}
  </View>
);

function TrackingMap({ ref, route: { from, to }, car, isFollowing, onTouchStart }: TaxiTrackingMapProps) {
  const [map, setMap] = useState<MapHandle | null>(null);
  const setCurrentRegion = useSetCurrentRegion();
  const { status } = useLocationAuthorization();
  useImperativeHandle(ref, () => map as MapHandle, [map]);
  const { latitude, longitude } = car ?? from;
  useEffect(() => {
    if (isFollowing) map?.moveCameraTo({ latitude, longitude }, CAMERA_ZOOM, CAMERA_DURATION);
  }, [map, isFollowing, latitude, longitude]);
  return (
    <MapView
      ref={setMap}
      style={StyleSheet.absoluteFill}
      customMapStyle={MAP_STYLE}
      initialRegion={getBoundingBoxWithCenterCoordinate(from, 0.01)}
      mapPadding={MAP_PADDING}
      showsUserLocation={status === 'authorized'}
      onRegionChange={setCurrentRegion}
      onTouchStart={onTouchStart}
    >
      {[from, to].map((address, index) => (
        <TaxiTextMarker
          key={index === 0 ? 'pickup' : 'drop-off'}
          identifier={index === 0 ? 'pickup' : 'drop-off'}
          latitude={address.latitude}
          longitude={address.longitude}
          text={getStreetAndNumber(address)}
        />
      ))}
      {car ? <TaxiMarker position={car} /> : null}
    </MapView>
  );
}
