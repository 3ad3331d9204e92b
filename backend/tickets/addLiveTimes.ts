import { formatMinute } from '../travel/buildItinerary.ts';
import { getMinute } from '../travel/foundItineraries.ts';
import { findTrip } from '../travel/timetable.ts';
import { getVehiclePosition } from '../travel/vehiclePosition.ts';
import type { World } from '../world.ts';

/** A leg as the planner found it when it was bought. */
interface BoughtLeg {
  departureScheduled: string;
  arrivalScheduled: string;
  departureRealTime?: string;
  arrivalRealTime?: string;
  from?: { displayName: string; platform?: string };
  serviceJourney?: { id: string; startDate?: string };
  vehiclePositionStatusMessage?: object | undefined;
  cancellationStatus?: string;
}

export interface BoughtItinerary {
  id?: string;
  from?: { displayName: string };
  to?: { displayName: string };
  departureTime: string;
  arrivalTime: string;
  legs: BoughtLeg[];
}

function addLiveTimesToLeg(leg: BoughtLeg, now: number): BoughtLeg {
  const { id = '', startDate = '' } = leg.serviceJourney ?? {};
  const run = startDate ? findTrip(id, startDate, now) : undefined;
  if (!run) return leg;
  const delay = (time: string) => formatMinute(Date.parse(time) / 60_000 + run.delay);
  return {
    ...leg,
    departureRealTime: delay(leg.departureScheduled),
    arrivalRealTime: delay(leg.arrivalScheduled),
    vehiclePositionStatusMessage: getVehiclePosition(run, now),
    cancellationStatus: run.isCancelled ? 'FULLY_CANCELLED' : 'NOT_CANCELLED',
  };
}

/** The journey as its vehicles run now. */
export function addLiveTimes<Itinerary extends BoughtItinerary>(itinerary: Itinerary, world: World): Itinerary {
  const legs = itinerary.legs.map((leg) => addLiveTimesToLeg(leg, getMinute(world)));
  return {
    ...itinerary,
    legs,
    departureTime: legs[0]?.departureRealTime ?? itinerary.departureTime,
    arrivalTime: legs.at(-1)?.arrivalRealTime ?? itinerary.arrivalTime,
  };
}
