import type { World } from '../world.ts';
import { buildItinerary, type Place } from './buildItinerary.ts';
import type { Access, Journey } from './findJourneys.ts';

export type FoundItinerary = ReturnType<typeof buildItinerary>;

/** What was asked for when a journey was found. */
export interface Search {
  from: Place;
  to: Place;
  accessFrom: Access;
  accessTo: Access;
}

interface Found extends Search {
  itinerary: FoundItinerary;
  journey: Journey;
}

const found = new WeakMap<World, Map<string, Found>>();

/** Every itinerary that this backend has answered with, by id: prices, changes and purchases name them so. */
export function getFoundItineraries(world: World): Map<string, Found> {
  const itineraries = found.get(world) ?? new Map<string, Found>();
  found.set(world, itineraries);
  return itineraries;
}

/** The present one, since 1970. */
export const getMinute = (world: World): number => Math.floor(world.now().getTime() / 60_000);

export function answerWithItinerary(world: World, journey: Journey, search: Search): FoundItinerary {
  const itinerary = buildItinerary(journey, search.from, search.to, getMinute(world));
  getFoundItineraries(world).set(itinerary.id, { ...search, itinerary, journey });
  return itinerary;
}
