/*
 * Puts together everything the journey map draws and hands it to MapViewWrapper. Lines come from
 * the itinerary, and with the feature flag on also the part of each vehicle's route before
 * boarding, along with the trains. The camera follows the selected leg, and a press on a line
 * selects its leg through setSelectedLeg. The parent is told through a callback whether vehicles
 * should be visible by default.
 */
import { useEffect, useMemo, useState } from 'react';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { MapViewProps } from '../../../platform/map/mapTypes';
import type { Leg } from '../../../travel/legs/Leg';
import { isTrainLeg } from '../../../travel/legs/legPredicates';
import { useSetCurrentRegion } from '../../../travel/map/region/currentRegion';
import { MapViewWrapper } from '../drawing/MapViewWrapper';
import { type DrawnItinerary, getDirection, useFromAndIntermediateAndToMarkers } from './itineraryLabels';
import { useBoundingBoxForPolylines, usePolylinesForItinerary, usePolylinesForLeg } from './itineraryPolylines';
import type { TrainGpsResponse } from './trainPositions';
import { useCreateEntireJourney } from './useCreateEntireJourney';
import { DisplayRule, type VehiclePositions } from './useVehiclePositions';
import { getVehiclePositionMarkers } from './vehiclePositionMarkers';

interface VehiclePositionMapProps extends Pick<MapViewProps, 'mapPadding'> {
  vehiclePositions: VehiclePositions;
  itinerary: DrawnItinerary;
  /** The leg that the camera shows. Undefined shows the whole journey. */
  selectedLeg: Leg | undefined;
  /**
   * Should keep its identity between renders, because the lines and the bounding box are memoised
   * on it.
   */
  setSelectedLeg: (leg: Leg) => void;
  isSatelliteMapEnabled: boolean;
  /** Called with whether vehicles are shown by default. */
  setIsVehiclePositionsVisible: (isVisible: boolean) => void;
  trainGpsResponse?: TrainGpsResponse | undefined;
}

/** Milliseconds before markers are added, so that the map appears first. */
const START_DELAY = 1000;
/** How often the age of the positions is updated. */
const AGE_STEP = 15_000;

/** A map with the journey's lines and labels, and its trains if their positions are known. */
export function VehiclePositionMap({
  vehiclePositions,
  itinerary,
  selectedLeg,
  setSelectedLeg,
  isSatelliteMapEnabled,
  setIsVehiclePositionsVisible,
  trainGpsResponse,
  mapPadding,
}: VehiclePositionMapProps) {
  const isLive = useFeatureFlag('show-live-map');
  const setCurrentRegion = useSetCurrentRegion();
  const [hasStarted, setHasStarted] = useState(false);
  // The train markers are built anew in each render, not memoised, so this rerender is enough to
  // refresh them.
  useRerenderEvery(AGE_STEP);
  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true), START_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { displayRule, legs } = vehiclePositions;
  const isVisible = displayRule === DisplayRule.SHOW_ALWAYS && legs.length > 0;
  useEffect(() => setIsVehiclePositionsVisible(isVisible), [isVisible, setIsVehiclePositionsVisible]);

  const ownLines = usePolylinesForItinerary(itinerary, setSelectedLeg);
  // Pairs the two sets of lines by index, so it needs ownLines unfiltered and in the order of the
  // itinerary.
  const linesBefore = useCreateEntireJourney(itinerary, ownLines);
  const polylines = useMemo(() => (isLive ? [...linesBefore, ...ownLines] : ownLines), [isLive, ownLines, linesBefore]);
  const selectedLines = usePolylinesForLeg(selectedLeg, setSelectedLeg);
  // Falls back to the whole journey if no leg is selected or its path is unknown. The routes
  // before boarding are left out, so they don't zoom the map out. Lines from latitude 59 to 60
  // give the middle 59.5 and, with a margin of 0.1 on both sides, a height of 1.2.
  const boundingBox = useBoundingBoxForPolylines(selectedLines ?? ownLines);

  const labels = useFromAndIntermediateAndToMarkers(itinerary);
  // Positions belong to train legs by index, so this filter must give the same legs in the same
  // order as the request for positions. All trains face the way of the whole journey, not of their
  // own leg.
  const trains = isLive
    ? getVehiclePositionMarkers(itinerary.legs.filter(isTrainLeg), trainGpsResponse, getDirection(itinerary).isFromEast)
    : [];
  return (
    <MapViewWrapper
      boundingBox={boundingBox}
      initialBoundingBox={boundingBox}
      polylines={polylines}
      markers={hasStarted ? [...trains, ...labels] : []}
      mapType={isSatelliteMapEnabled ? 'hybrid' : 'standard'}
      onRegionChange={setCurrentRegion}
      showsCompass={false}
      {...(mapPadding && { mapPadding })}
    />
  );
}
