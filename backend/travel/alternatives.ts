import { type Call, HttpError, type Routes } from '../router.ts';
import { getRideId } from './buildItinerary.ts';
import { findJourneys, getChanges, type Journey, type Ride } from './findJourneys.ts';
import { answerWithItinerary, getFoundItineraries, getMinute } from './foundItineraries.ts';
import { getStop } from './stops.ts';
import { getHops } from './timetable.ts';

const HOURS_BEFORE = 2;
const HOURS_AFTER = 8;
const MOST = 12;
const MOST_BEFORE = 3;
const MODES = ['TRAIN', 'BUS', 'METRO', 'TRAM', 'WATER'];

/** Finds the ride for an itinerary id and a leg id. */
function findRide({ world }: Call, itineraryId = '', legId = '') {
  const found = getFoundItineraries(world).get(itineraryId);
  const index = found?.journey.rides.findIndex((ride) => getRideId(ride) === legId) ?? -1;
  const ride = found?.journey.rides[index];
  if (!found || !ride) throw new HttpError(404, 'There is no such leg');
  return { found, ride, index };
}

/** All vehicles between the same stops that haven't left yet, including the ride itself, by departure. */
function findAlternatives({ from, to }: Ride, now: number): Ride[] {
  const hops = getHops(from.departure, now);
  const ends = new Map(hops.filter((hop) => hop.to === to.to).map((hop) => [hop.trip.id, hop]));
  const earliest = Math.max(from.departure - HOURS_BEFORE * 60, Math.min(now, from.departure));
  const rides = hops
    .filter(({ departure }) => departure >= earliest)
    .filter(({ departure }) => departure < from.departure + HOURS_AFTER * 60)
    .flatMap((hop) => {
      const end = ends.get(hop.trip.id);
      return hop.from === from.from && end && end.call >= hop.call ? [{ from: hop, to: end }] : [];
    });
  const start = Math.max(0, rides.findIndex((ride) => ride.from.trip.id === from.trip.id) - MOST_BEFORE);
  return rides.slice(start, start + MOST);
}

/** The best journey that contains the chosen ride. */
function fitAround(ride: Ride, { found, index }: ReturnType<typeof findRide>, now: number): Journey {
  const { rides } = found.journey;
  const first =
    index === 0
      ? []
      : findJourneys({
          from: found.accessFrom,
          to: getChanges(ride.from.from),
          time: ride.from.departure,
          arriveBy: true,
          modes: MODES,
          count: 1,
          now,
        })[0]?.rides;
  const last =
    index === rides.length - 1
      ? []
      : findJourneys({
          from: getChanges(ride.to.to),
          to: found.accessTo,
          time: ride.to.arrival,
          arriveBy: false,
          modes: MODES,
          count: 1,
          now,
        })[0]?.rides;
  if (!first || !last) throw new HttpError(409, 'There is no connection');
  const all = [...first, ride, ...last];
  const [start, end] = [all[0] as Ride, all.at(-1) as Ride];
  return {
    rides: all,
    departure: start.from.departure - (found.accessFrom.get(start.from.from) ?? 0),
    arrival: end.to.arrival + (found.accessTo.get(end.to.to) ?? 0),
  };
}

const LEG = '/itinerary/api/travel-planner/itineraries/:itineraryId/legs/:legId';

export const alternativeRoutes: Routes = {
  [`GET ${LEG}/alternatives`]: (call) => {
    const { ride } = findRide(call, call.params.itineraryId, call.params.legId);
    const [from, to] = [getStop(ride.from.from), getStop(ride.to.to)];
    const [accessFrom, accessTo] = [from, to].map(({ key }) => new Map([[key, 0]])) as [Map<string, 0>, Map<string, 0>];
    const alternatives = findAlternatives(ride, getMinute(call.world)).map((other) => {
      const journey = { rides: [other], departure: other.from.departure, arrival: other.to.arrival };
      const { id, legs } = answerWithItinerary(call.world, journey, { from, to, accessFrom, accessTo });
      return { itineraryId: id, leg: legs[0] };
    });
    return { json: { alternatives } };
  },

  [`POST ${LEG}/replace`]: (call) => {
    const place = findRide(call, call.params.itineraryId, call.params.legId);
    const { ride } = findRide(call, call.body.targetItineraryId, call.body.targetLegId);
    return { json: answerWithItinerary(call.world, fitAround(ride, place, getMinute(call.world)), place.found) };
  },
};
