import type { World } from '../world.ts';
import { buildItinerary, type Place } from './buildItinerary.ts';
import type { Access, Journey } from './findJourneys.ts';

export type FoundItinerary = ReturnType<typeof buildItinerary>;

/** The search that found a journey. */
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

/** All itineraries that were ever returned, by id. Prices, changes and purchases refer to these ids. */
export function getFoundItineraries(world: World): Map<string, Found> {
  const itineraries = found.get(world) ?? new Map<string, Found>();
  found.set(world, itineraries);
  return itineraries;
}

/** The current minute since 1970. */
export const getMinute = (world: World): number => Math.floor(world.now().getTime() / 60_000);

export function answerWithItinerary(world: World, journey: Journey, search: Search): FoundItinerary {
  const itinerary = buildItinerary(journey, search.from, search.to, getMinute(world));
  getFoundItineraries(world).set(itinerary.id, { ...search, itinerary, journey });
  return itinerary;
}
