import { formatMinute, getSituationMessages } from '../travel/buildItinerary.ts';
import { getMinute } from '../travel/foundItineraries.ts';
import { findTrip } from '../travel/timetable.ts';
import { getTrainAtPlatform } from '../travel/trainAtPlatform.ts';
import { getVehiclePosition } from '../travel/vehiclePosition.ts';
import type { World } from '../world.ts';

/** A leg as it was planned at the time of purchase. */
interface BoughtLeg {
  departureScheduled: string;
  arrivalScheduled: string;
  departureRealTime?: string;
  arrivalRealTime?: string;
  from?: { displayName: string; platform?: string };
  serviceJourney?: { id?: string; startDate?: string };
  vehiclePositionStatusMessage?: object | undefined;
  cancellationStatus?: string;
  situationMessages?: object[];
  intermediateStops?: { departureScheduled: string }[];
}

export interface BoughtItinerary {
  id?: string;
  from?: { displayName: string };
  to?: { displayName: string };
  departureTime: string;
  arrivalTime: string;
  legs: BoughtLeg[];
}

const findRun = ({ serviceJourney: { id = '', startDate = '' } = {} }: BoughtLeg, now: number) =>
  startDate ? findTrip(id, startDate, now) : undefined;

/** Adds how the trains will stand at their platforms, as far as that is known. */
function addPlatforms<Itinerary extends BoughtItinerary>(itinerary: Itinerary, world: World): Itinerary {
  const now = getMinute(world);
  const legs = itinerary.legs.map((leg) => {
    const run = findRun(leg, now);
    const known = run && getTrainAtPlatform(run, Date.parse(leg.departureScheduled) / 60_000, now);
    if (!known || !leg.from) return leg;
    const { platformDetails, trainFormation } = known;
    return { ...leg, from: { ...leg.from, platformDetails }, trainFormation };
  });
  return { ...itinerary, legs };
}

function addLiveTimesToLeg(leg: BoughtLeg, now: number): BoughtLeg {
  const run = findRun(leg, now);
  if (!run) return leg;
  const delay = (time: string) => formatMinute(Date.parse(time) / 60_000 + run.delay);
  return {
    ...leg,
    departureRealTime: delay(leg.departureScheduled),
    arrivalRealTime: delay(leg.arrivalScheduled),
    ...(leg.intermediateStops && {
      intermediateStops: leg.intermediateStops.map((stop) => ({
        ...stop,
        departureRealTime: delay(stop.departureScheduled),
        isCancelled: run.isCancelled,
      })),
    }),
    vehiclePositionStatusMessage: getVehiclePosition(run, now),
    situationMessages: getSituationMessages(run),
    cancellationStatus: run.isCancelled ? 'FULLY_CANCELLED' : 'NOT_CANCELLED',
  };
}

/** The journey with current times. */
export function addLiveTimes<Itinerary extends BoughtItinerary>(itinerary: Itinerary, world: World): Itinerary {
  const legs = addPlatforms(itinerary, world).legs.map((leg) => addLiveTimesToLeg(leg, getMinute(world)));
  return {
    ...itinerary,
    legs,
    departureTime: legs[0]?.departureRealTime ?? itinerary.departureTime,
    arrivalTime: legs.at(-1)?.arrivalRealTime ?? itinerary.arrivalTime,
  };
}
