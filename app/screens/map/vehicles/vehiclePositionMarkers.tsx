import moment from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { getRelativeTimeSinceNow } from '../../../core/formatting/days';
import { getVariant } from '../../../travel/legs/getVariant';
import type { TrainLeg } from '../../../travel/legs/Leg';
import type { MapMarker } from '../../../travel/map/drawing/mapShapes';
import { mapScreenTexts } from '../mapScreenTexts';
import { LastKnownTransportLocationAnimatedIcon } from './LastKnownTransportLocationAnimatedIcon';
import { isUncertain, type TrainGpsResponse, type TrainLocation } from './trainPositions';

const analyticsEvents = createAnalyticsEvents('TP_MAP_VEHICLE_MARKER_CLICKED');

function getMarkersForVehiclePositionOnLeg(leg: TrainLeg, location: TrainLocation, isFromEast: boolean): MapMarker {
  const { latitude, longitude } = location.gps;
  const uncertainTrainPosition = isUncertain(location);
  // If the phone's clock is slow, the timestamp would be in the future.
  const age = location.timestamp && getRelativeTimeSinceNow(moment.min(moment(location.timestamp), moment()));
  return {
    // Keyed by leg, so that a moving marker keeps its callout open.
    key: `train-${leg.id}`,
    type: 'marker-with-children',
    coordinate: { latitude, longitude },
    centerPoint: { x: 0.5, y: 0.5 },
    zIndex: 1,
    title: uncertainTrainPosition ? mapScreenTexts('uncertain_position') : 'Status',
    description: age && `${mapScreenTexts('last_updated')}: ${age}`,
    onPress: () => analyticsEvents.TP_MAP_VEHICLE_MARKER_CLICKED(),
    children: (
      <LastKnownTransportLocationAnimatedIcon
        variant={getVariant(leg.mode, leg.operator)}
        colour={leg.line.colour}
        uncertainTrainPosition={uncertainTrainPosition}
        isFromEast={isFromEast}
      />
    ),
  };
}

/** Markers for trains with a known position. The response has one item per train leg. */
export const getVehiclePositionMarkers = (
  legs: TrainLeg[],
  response: TrainGpsResponse | undefined,
  isFromEast: boolean,
): MapMarker[] =>
  legs.flatMap((leg, index) => {
    const location = response?.trainLocations[index];
    return location ? getMarkersForVehiclePositionOnLeg(leg, location, isFromEast) : [];
  });
