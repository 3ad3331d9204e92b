import type { Routes } from '../router.ts';
import type { World } from '../world.ts';
import type { Journey, Ride } from './findJourneys.ts';
import { answerWithItinerary, type FoundItinerary, getFoundItineraries, getMinute } from './foundItineraries.ts';
import { getHops, type Hop } from './timetable.ts';

/** The journey with current times. */
function renew({ rides: old, departure, arrival }: Journey, now: number): Journey {
  const renewHop = (hop: Hop): Hop =>
    getHops(hop.departure, now).find(({ trip, call }) => trip.id === hop.trip.id && call === hop.call) ?? hop;
  const rides = old.map(({ from, to }): Ride => ({ from: renewHop(from), to: renewHop(to) }));
  const getChange = (index: number, end: (ride: Ride) => number) => {
    const [before, after] = [old.at(index), rides.at(index)];
    return before && after ? end(after) - end(before) : 0;
  };
  return {
    rides,
    departure: departure + getChange(0, ({ from }) => from.departure),
    arrival: arrival + getChange(-1, ({ to }) => to.arrival),
  };
}

/** Empty for an id that this backend has never returned. */
function refreshItinerary(world: World, id: string): FoundItinerary[] {
  const found = getFoundItineraries(world).get(id);
  if (!found) return [];
  const { journey, itinerary, ...search } = found;
  return [{ ...answerWithItinerary(world, renew(journey, getMinute(world)), search), id }];
}

export const refreshRoutes: Routes = {
  'POST /itinerary/api/travel-planner/itineraries/find-by-ids': ({ body, world }) => {
    const ids: string[] = body.ids ?? [];
    return { json: { itineraries: ids.flatMap((id) => refreshItinerary(world, id)) } };
  },
};
