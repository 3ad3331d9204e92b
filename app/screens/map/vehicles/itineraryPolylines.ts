import { useMemo } from 'react';
import { colors } from '../../../components/colors';
import type { Coordinate, MapRegion } from '../../../platform/map/mapTypes';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg, isTransferLeg } from '../../../travel/legs/legPredicates';
import type { MapPolyline } from '../../../travel/map/drawing/mapShapes';
import { decodePolylines } from '../drawing/decodePolylines';

type SelectLeg = (leg: Leg) => void;

/** The path of a leg; undefined if unknown. */
export function getPointsForLeg({ shape }: Pick<Leg, 'shape'>): Coordinate[] | undefined {
  const points = decodePolylines(shape);
  return points.length > 0 ? points : undefined;
}

/** Transfers have no path. */
const getDrawnLegs = (legs: Leg[]) => legs.filter((leg) => !isTransferLeg(leg) && leg.shape);

/** Lines for walking and cycling are dotted. */
function toPolyline(leg: Leg, selectLeg: SelectLeg): MapPolyline {
  const line = isPublicTransportLeg(leg) ? leg.line : undefined;
  return {
    coordinates: getPointsForLeg(leg) ?? [],
    color: line?.colour || colors.blueGrey,
    dotted: !line && leg.mode !== 'AIRPLANE',
    onPress: () => selectLeg(leg),
  };
}

export const usePolylinesForItinerary = ({ legs }: Pick<ItineraryV2, 'legs'>, selectLeg: SelectLeg): MapPolyline[] =>
  useMemo(() => getDrawnLegs(legs).map((leg) => toPolyline(leg, selectLeg)), [legs, selectLeg]);

/** Undefined if no leg is selected or its path is unknown. */
export const usePolylinesForLeg = (leg: Leg | undefined, selectLeg: SelectLeg): MapPolyline[] | undefined =>
  useMemo(() => (leg && getPointsForLeg(leg) ? [toPolyline(leg, selectLeg)] : undefined), [leg, selectLeg]);

/** Makes the rest of a vehicle's route paler than the traveller's part. */
const makePale = (color: string) => (/^#[\da-f]{6}$/i.test(color) ? `${color}80` : color);

/** The full route of each vehicle, in the order of the journey's lines. */
export const usePolylinesForEntireJourney = ({ legs }: Pick<ItineraryV2, 'legs'>): (MapPolyline | undefined)[] =>
  useMemo(
    () =>
      getDrawnLegs(legs).map((leg) => {
        if (!isPublicTransportLeg(leg) || !leg.serviceJourney?.shape) return undefined;
        return {
          coordinates: decodePolylines(leg.serviceJourney.shape),
          color: makePale(leg.line.colour || colors.blueGrey),
        };
      }),
    [legs],
  );

/** Margin around the lines, as a fraction of their size. */
const MARGIN = 0.1;
const SMALLEST_DELTA = 0.004;

export function useBoundingBoxForPolylines(polylines: MapPolyline[]): MapRegion | undefined {
  return useMemo(() => {
    const points = polylines.flatMap(({ coordinates }) => coordinates);
    if (points.length === 0) return undefined;
    const span = (values: number[]) => {
      const [least, most] = values.reduce(([low, high], value) => [Math.min(low, value), Math.max(high, value)], [
        Number.POSITIVE_INFINITY,
        Number.NEGATIVE_INFINITY,
      ] as [number, number]);
      return { middle: (least + most) / 2, delta: Math.max(SMALLEST_DELTA, (most - least) * (1 + 2 * MARGIN)) };
    };
    const [height, width] = [
      span(points.map(({ latitude }) => latitude)),
      span(points.map(({ longitude }) => longitude)),
    ];
    return {
      latitude: height.middle,
      longitude: width.middle,
      latitudeDelta: height.delta,
      longitudeDelta: width.delta,
    };
  }, [polylines]);
}
