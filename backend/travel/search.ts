/*
 * Answers a travel search between two places. The handler gives both ends coordinates and then
 * takes one of two ways. A non-ride search yields walks and bike rides for the whole distance,
 * while other searches gather the stops on foot around each end, hand them to findJourneys and
 * turn the journeys found into itineraries. Times are whole minutes since 1970 throughout.
 */
import moment from 'moment-timezone';
import { HttpError, type Routes } from '../router.ts';
import { buildWalkOrBikeLeg, type Place } from './buildItinerary.ts';
import { type Access, findJourneys } from './findJourneys.ts';
import { answerWithItinerary, getMinute } from './foundItineraries.ts';
import { findStop } from './references.ts';
import { getDistance, getWalkMinutes, stops } from './stops.ts';
import { getTrafficMessages } from './trafficMessages.ts';

interface SearchPlace {
  latitude: number;
  longitude: number;
  userQuery?: { searchTerm?: string };
  externalReferences?: { id: string; origin: string }[];
}

const SAME_PLACE = 50;
const NEAR = 1500;
const FARTHEST_WALK = 5000;
const FARTHEST_RIDE = 30_000;

/** Adds the position of a stop if the request only has its reference. */
function locate(place: SearchPlace): SearchPlace {
  // A position counts as missing only if both coordinates are zero or absent. If no stop matches
  // either, the place comes back unchanged.
  const stop = place.latitude || place.longitude ? undefined : findStop(place.externalReferences);
  return stop ? { ...place, latitude: stop.latitude, longitude: stop.longitude } : place;
}

/** The stops within walking distance or, if there are none, the closest ones within reach. */
function getAccess(place: SearchPlace): Access {
  const stop = findStop(place.externalReferences);
  // The referenced stop itself counts as 0 metres even if the request's coordinates differ from
  // the table's, so it costs no walking time.
  const walks = stops
    .map((other) => ({ key: other.key, metres: other === stop ? 0 : getDistance(place, other) }))
    .sort((a, b) => a.metres - b.metres);
  const near = walks.filter(({ metres }) => metres < NEAR);
  // With stops at 1400 and 1600 metres, only the first is used; with 3000 and 3200, the fallback
  // takes just the one at 3000. From 5000 metres on, the map is empty.
  const reachable = near.length ? near : walks.slice(0, 1).filter(({ metres }) => metres < FARTHEST_WALK);
  return new Map(reachable.map(({ key, metres }) => [key, getWalkMinutes(metres)]));
}

const toPlace = (place: SearchPlace): Place => ({
  name: findStop(place.externalReferences)?.name ?? place.userQuery?.searchTerm ?? '',
  latitude: place.latitude,
  longitude: place.longitude,
});

/** Walks and bike rides for the whole route, if it is short enough. */
function findOwnWays(from: Place, to: Place, departure: number, modes: readonly string[]) {
  // Both limits are exclusive: 3000 metres allows both ways, 12,000 only the bike.
  const metres = getDistance(from, to);
  return (
    [
      ['WALK', FARTHEST_WALK],
      ['BIKE', FARTHEST_RIDE],
    ] as const
  )
    .filter(([mode, farthest]) => modes.includes(mode) && metres < farthest)
    .map(([mode]) => {
      const leg = buildWalkOrBikeLeg(mode, from, to, departure);
      const { departureScheduled, arrivalScheduled, duration } = leg;
      return {
        id: `${leg.id}-${mode.toLowerCase()}`,
        departure: departureScheduled,
        arrival: arrivalScheduled,
        totalDuration: duration,
        legs: [leg],
        from: leg.from,
        to: leg.to,
      };
    });
}

const RIDES = ['TRAIN', 'BUS', 'METRO', 'TRAM', 'WATER'];

export const searchRoutes: Routes = {
  'POST /itinerary/api/travel-planner/search': ({ body, world }) => {
    // An offset in the date is respected; a date without one is read as Oslo time.
    const time = moment.tz(String(body.date), moment.ISO_8601, 'Europe/Oslo');
    if (!time.isValid() || !body.from || !body.to) throw new HttpError(400, 'from, to and date are needed');
    // Rounds up, so 10:00:30 becomes 10:01.
    const minute = Math.ceil(time.valueOf() / 60_000);
    const [start, end] = [locate(body.from), locate(body.to)];
    // toPlace drops the external references, so getAccess below needs `start` and `end` instead.
    const [from, to] = [toPlace(start), toPlace(end)];
    if (getDistance(from, to) < SAME_PLACE) return { json: { suggestions: [] } };
    const asked: string[] = body.filter?.includeModes ?? [];
    // RIDES has neither WALK nor BIKE, so a non-ride search gets suggestions only if the request
    // names those modes itself.
    const modes = asked.length ? asked : RIDES;

    if (body.searchContext === 'FIND_JOURNEY_NON_RIDE_SEARCH') {
      return { json: { suggestions: findOwnWays(from, to, minute, modes) } };
    }
    const [accessFrom, accessTo] = [getAccess(start), getAccess(end)];
    const journeys = findJourneys({
      from: accessFrom,
      to: accessTo,
      time: minute,
      arriveBy: Boolean(body.arriveBy),
      modes,
      isOnlyTavo: body.filter?.operatorQuery === 'TAVO_ONLY',
      count: 5,
      now: getMinute(world),
    });
    const search = { from, to, accessFrom, accessTo };
    const suggestions = journeys.map((journey) => answerWithItinerary(world, journey, search));
    return {
      json: {
        suggestions,
        permittedValueTags: ['CHEAPEST', 'FASTEST', 'DIRECT', 'NIGHT_TRAIN'],
        ...getTrafficMessages(journeys, minute, getMinute(world)),
      },
    };
  },
};
