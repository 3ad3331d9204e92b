import { useMemo } from 'react';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { MapPolyline } from '../../../travel/map/drawing/mapShapes';
import { isSamePoint } from '../../../travel/places/selectablePlace';
import { usePolylinesForEntireJourney } from './itineraryPolylines';

/** The points before the one where the traveller's own line goes on; undefined where there are none. */
function editPolylines(whole: MapPolyline, own: MapPolyline): MapPolyline | undefined {
  // The first point may be the stop itself, a little beside the track.
  const second = own.coordinates[1];
  const end = second ? whole.coordinates.findIndex((point) => isSamePoint(point, second)) : -1;
  return end > 0 ? { coordinates: whole.coordinates.slice(0, end), color: whole.color, dotted: false } : undefined;
}

/** How each vehicle comes to the stop at which the traveller boards. The lines are those of the itinerary, leg by leg. */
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
