/*
 * Answers the app's travel requests by calling the local backend's handlers directly, without a
 * server. `findItinerary` takes the same path as the app would: it turns two stop keys into
 * places, posts a search through `answerPlanner` and returns the first suggestion. All calls share
 * one `world`, which is created when the module loads.
 */
import { offerRoutes } from '../../backend/booking/offers';
import { createWorld } from '../../backend/createWorld';
import { searchRoutes } from '../../backend/travel/search';
import { serviceJourneyRoutes } from '../../backend/travel/serviceJourney';
import { stopPlaceJourneyRoutes } from '../../backend/travel/stopPlaceJourneys';
import { getStop } from '../../backend/travel/stops';
import type { ItineraryV2 } from '../travel/itineraries/itineraryV2';
import type { AutosuggestPlace } from '../travel/places/selectablePlace';
import { jsonResponse, type SentRequest } from './fakeNetwork';

/**
 * The clock is fixed at 10:00 Norwegian time, an hour before the departure time that
 * `findItinerary` asks for.
 */
const world = createWorld(new Date('2026-12-22T09:00:00Z'));
const routes = { ...searchRoutes, ...serviceJourneyRoutes, ...stopPlaceJourneyRoutes, ...offerRoutes };

/** Answers searches, departure boards and price requests like the local backend. */
export async function answerPlanner({ url, method, headers, body }: SentRequest): Promise<Response> {
  // Looks for the exact method and path, such as 'POST /itinerary/api/travel-planner/search'. The
  // query isn't part of the key.
  const handler = routes[`${method} ${new URL(url).pathname}`];
  // Handlers get header names in lower case, as from Node's HTTP server.
  const request = {
    headers: Object.fromEntries(Object.entries(headers).map(([key, value]) => [key.toLowerCase(), value])),
  };
  // Without a handler the answer is a 404 with an empty body.
  const { json } = (await handler?.({ body, world, request } as never)) ?? {};
  return jsonResponse(json, handler ? 200 : 404);
}

/** A stop of the local backend as the place search gives it. */
export function toPlace(key: string): AutosuggestPlace {
  const { name, latitude, longitude, reference } = getStop(key);
  return {
    type: 'autosuggest-place',
    id: reference.code,
    name,
    shortDescription: '',
    position: { latitude, longitude },
    categories: [],
    externalReferences: [{ id: reference.code, origin: reference.origin }],
  };
}

/** A journey to Hamar from a metro station or another stop. */
export async function findItinerary(origin = 'BLI'): Promise<ItineraryV2> {
  // Both keys go through `toPlace`, so the search gets the same references as a place that was
  // picked in the app.
  const [from, to] = [origin, 'HAM'].map((key) => {
    const { position, name, externalReferences } = toPlace(key);
    return { ...position, userQuery: { searchTerm: name }, externalReferences };
  });
  const url = 'http://localhost/itinerary/api/travel-planner/search';
  const body = { from, to, date: '2026-12-22T11:00:00+01:00', filter: {} };
  const answer = await answerPlanner({ url, method: 'POST', headers: {}, body });
  return ((await answer.json()) as { suggestions: ItineraryV2[] }).suggestions[0] as ItineraryV2;
}
