import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface Place {
  id: string;
  name?: unknown;
}

const placesOf = new WeakMap<World, Map<string, Place[]>>();

export function getPlaces(world: World, userId: string): Place[] {
  const users = placesOf.get(world) ?? new Map<string, Place[]>();
  placesOf.set(world, users);
  const places = users.get(userId) ?? [];
  users.set(userId, places);
  return places;
}

/** Numbers are stored and returned as text. */
const toStored = ({ placeName, location, ...place }: Record<string, unknown>) => ({
  ...place,
  name: placeName,
  location: Object.fromEntries(Object.entries(location ?? {}).map(([name, value]) => [name, String(value)])),
  address: { countryCode: 'NO' },
});

let lastId = 0;

const PLACES = '/user/users/:userId/myplaces';

export const myPlacesRoutes: Routes = {
  [`GET ${PLACES}`]: (call) => ({ json: { places: getPlaces(call.world, ownUserId(call)) } }),

  [`POST ${PLACES}/v2`]: (call) => {
    lastId += 1;
    getPlaces(call.world, ownUserId(call)).push({ ...toStored(call.body), id: String(lastId) });
    return { status: 204 };
  },

  [`PATCH ${PLACES}/v2/:id`]: (call) => {
    const place = getPlaces(call.world, ownUserId(call)).find(({ id }) => id === call.params.id);
    if (!place) throw new HttpError(404, 'There is no such place');
    Object.assign(place, toStored(call.body), { id: place.id });
    return { status: 204 };
  },

  [`DELETE ${PLACES}/:id`]: (call) => {
    const places = getPlaces(call.world, ownUserId(call));
    const index = places.findIndex(({ id }) => id === call.params.id);
    if (index >= 0) places.splice(index, 1);
    return { status: 204 };
  },
};
