import { useMemo } from 'react';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { MapPolyline } from '../../../travel/map/drawing/mapShapes';
import { isSamePoint } from '../../../travel/places/selectablePlace';
import { usePolylinesForEntireJourney } from './itineraryPolylines';

/** The part of the route before the traveller boards; undefined if there is none. */
function editPolylines(whole: MapPolyline, own: MapPolyline): MapPolyline | undefined {
  // Compares the second point, because the first may be the stop itself, slightly beside the track.
  const second = own.coordinates[1];
  const end = second ? whole.coordinates.findIndex((point) => isSamePoint(point, second)) : -1;
  return end > 0 ? { coordinates: whole.coordinates.slice(0, end), color: whole.color, dotted: false } : undefined;
}

/** The part of each vehicle's route before the traveller boards. `own` has the itinerary's lines, one per leg. */
export function useCreateEntireJourney(itinerary: Pick<ItineraryV2, 'legs'>, own: MapPolyline[]): MapPolyline[] {
  const whole = usePolylinesForEntireJourney(itinerary);
  return useMemo(
    () =>
      whole
        .map((line, index) => (line && own[index] ? editPolylines(line, own[index]) : undefined))
        .filter((line) => line !== undefined),
    [whole, own],
  );
}
