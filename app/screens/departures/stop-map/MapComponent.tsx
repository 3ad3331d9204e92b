import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isAndroid } from '../../../core/device/device';
import { MapView } from '../../../platform/map/MapView';
import type { MapStyleRule } from '../../../platform/map/mapTypes';
import { MAP_STYLE } from '../../../travel/map/drawing/mapShapes';
import { useSetCurrentRegion } from '../../../travel/map/region/currentRegion';
import { FALLBACK_MAP_REGION, getBoundingBoxWithCenterCoordinate } from '../../../travel/map/region/mapRegion';
import { useLocationForMap } from '../../../travel/places/position/useLocation';
import { MAP_INITIAL_REGION_DELTA, MAP_MAX_DELTA, MAP_MIN_DELTA } from '../departureBoardRules';
import { PoiMarkers } from './PoiMarkers';
import type { Poi } from './pois';
import { useAnimateMapToRegion } from './useAnimateMapToRegion';

export interface MapComponentHandle {
  animateToMyPosition(): void;
}

interface MapComponentProps {
  ref?: Ref<MapComponentHandle>;
  isSateliteMapEnabled: boolean;
  onPoiSelected: (poi: Poi) => void;
  /** Keeps the map's logo and the traveller's position visible. */
  coveredBelow: number;
}

const STYLE: MapStyleRule[] = [
  ...MAP_STYLE,
  { featureType: 'transit', elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
];

/** On Android, the map ignores camera movements for a moment after it is ready. */
const UNTIL_ANDROID_MOVES = 500;

/** The map of stops. It starts at the traveller's position or, until that is known, with all of Norway. */
export function MapComponent({ ref, isSateliteMapEnabled, onPoiSelected, coveredBelow }: MapComponentProps) {
  const { mapRef, animateToRegion, animateToCurrentPosition } = useAnimateMapToRegion();
  const setCurrentRegion = useSetCurrentRegion();
  const position = useLocationForMap();
  const [isReady, setIsReady] = useState(false);
  const isTaken = useRef(false);
  const openingRegion = useMemo(
    () =>
      position.status === 'success'
        ? getBoundingBoxWithCenterCoordinate(position.location, MAP_INITIAL_REGION_DELTA)
        : FALLBACK_MAP_REGION,
    [position],
  );
  useImperativeHandle(
    ref,
    () => ({
      animateToMyPosition() {
        // If the position isn't known yet, the map moves as soon as it is.
        isTaken.current = false;
        animateToCurrentPosition();
      },
    }),
    [animateToCurrentPosition],
  );

  useEffect(() => {
    // A late position must not move the map after the traveller has touched it.
    if (!isReady || isTaken.current) return;
    setCurrentRegion(openingRegion);
    const timer = setTimeout(() => animateToRegion(openingRegion, 0), isAndroid() ? UNTIL_ANDROID_MOVES : 0);
    return () => clearTimeout(timer);
  }, [isReady, openingRegion, animateToRegion, setCurrentRegion]);

  return (
    <MapView
      ref={mapRef}
      style={StyleSheet.absoluteFill}
      customMapStyle={STYLE}
      mapType={isSateliteMapEnabled ? 'satellite' : 'standard'}
      initialRegion={openingRegion}
      minDelta={MAP_MIN_DELTA}
      maxDelta={MAP_MAX_DELTA}
      mapPadding={{ top: 0, right: 0, bottom: coveredBelow, left: 0 }}
      isTurnable={false}
      showsUserLocation={position.status === 'success'}
      onMapReady={() => setIsReady(true)}
      onTouchStart={() => {
        isTaken.current = true;
      }}
      onRegionChange={setCurrentRegion}
    >
      <PoiMarkers onPoiSelected={onPoiSelected} />
    </MapView>
  );
}
