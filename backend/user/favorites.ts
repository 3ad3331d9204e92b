import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface StationRef {
  code: string;
  name: string;
}

interface Favorite {
  from: StationRef;
  to: StationRef;
  sortOrder: number;
  type: 'TRAIN' | 'BUS';
  /** Identifies the two stations. A train and a bus route can have the same id. */
  stationPairId: string;
  nextDepartures: never[];
}

const favoritesOf = new WeakMap<World, Map<string, Favorite[]>>();

function getUsers(world: World) {
  const users = favoritesOf.get(world) ?? new Map<string, Favorite[]>();
  favoritesOf.set(world, users);
  return users;
}

const getFavorites = (world: World, userId: string): Favorite[] => getUsers(world).get(userId) ?? [];

const toPairId = ({ from, to }: Pick<Favorite, 'from' | 'to'>) => `${from.code}-${to.code}`;

const isSame = (a: Pick<Favorite, 'from' | 'to' | 'type'>, b: Pick<Favorite, 'from' | 'to' | 'type'>) =>
  toPairId(a) === toPairId(b) && a.type === b.type;

function readRoute({ from, to, type }: Partial<Favorite>): Pick<Favorite, 'from' | 'to' | 'type'> {
  if (!from?.code || !to?.code || (type !== 'TRAIN' && type !== 'BUS')) {
    throw new HttpError(400, 'A favourite needs two stations and a type');
  }
  return { from, to, type };
}

/** Does nothing if the route is a favourite already. */
export function addFavorite(world: World, userId: string, body: Partial<Favorite>): Favorite[] {
  const route = readRoute(body);
  const favorites = getFavorites(world, userId);
  if (favorites.some((favorite) => isSame(favorite, route))) return favorites;
  const added = { ...route, sortOrder: body.sortOrder ?? 0, stationPairId: toPairId(route), nextDepartures: [] };
  getUsers(world).set(userId, [...favorites, added]);
  return getFavorites(world, userId);
}

const FAVORITES = '/user/users/:userId/favorites';

/** Every change answers with the new list. */
export const favoriteRoutes: Routes = {
  [`GET ${FAVORITES}`]: (call) => ({ json: getFavorites(call.world, ownUserId(call)) }),

  [`POST ${FAVORITES}`]: (call) => ({ json: addFavorite(call.world, ownUserId(call), call.body) }),

  [`DELETE ${FAVORITES}`]: (call) => {
    const [userId, route] = [ownUserId(call), readRoute(call.body)];
    const left = getFavorites(call.world, userId).filter((favorite) => !isSame(favorite, route));
    getUsers(call.world).set(userId, left);
    return { json: left };
  },

  [`POST ${FAVORITES}/update-sort-order`]: (call) => {
    const userId = ownUserId(call);
    const wanted: Favorite[] = Array.isArray(call.body) ? call.body : [];
    const ordered = getFavorites(call.world, userId).map((favorite) => {
      const sortOrder = wanted.find((one) => isSame(one, favorite))?.sortOrder;
      return { ...favorite, sortOrder: sortOrder ?? favorite.sortOrder };
    });
    getUsers(call.world).set(userId, ordered);
    return { json: ordered };
  },
};
