import { useMemo } from 'react';
import { colors } from '../../../components/colors';
import type { Coordinate, MapRegion } from '../../../platform/map/mapTypes';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg, isTransferLeg } from '../../../travel/legs/legPredicates';
import type { MapPolyline } from '../../../travel/map/drawing/mapShapes';
import { decodePolylines } from '../drawing/decodePolylines';

type SelectLeg = (leg: Leg) => void;

/** The way of a leg; undefined where none is known. */
export function getPointsForLeg({ shape }: Pick<Leg, 'shape'>): Coordinate[] | undefined {
  const points = decodePolylines(shape);
  return points.length > 0 ? points : undefined;
}

/** A change has no way of its own. */
const getDrawnLegs = (legs: Leg[]) => legs.filter((leg) => !isTransferLeg(leg) && leg.shape);

/** Ways without a vehicle are dotted. */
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

/** Undefined while no leg is selected, or the selected one has no way. */
export const usePolylinesForLeg = (leg: Leg | undefined, selectLeg: SelectLeg): MapPolyline[] | undefined =>
  useMemo(() => (leg && getPointsForLeg(leg) ? [toPolyline(leg, selectLeg)] : undefined), [leg, selectLeg]);

/** So that the traveller's own part stands out. */
const makePale = (color: string) => (/^#[\da-f]{6}$/i.test(color) ? `${color}80` : color);

/** Where each vehicle runs from its first to its last stop, in the order of the journey's own lines. */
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

/** Room around the lines, as a part of their size. */
const MARGIN = 0.1;
const SMALLEST_DELTA = 0.004;

/** The part of the map that holds all of the lines. */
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
