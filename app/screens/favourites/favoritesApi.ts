import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { endpoints } from '../../core/http/userServiceEndpoints';
import { LogSource } from '../../core/logging/LogSource';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';

interface StationRef {
  /** Id in the national stop register. */
  code: string;
  name: string;
}

/** A favourite route in the user service's format. */
export interface Favorite {
  from: StationRef;
  to: StationRef;
  /** Position in the traveller's own order. */
  sortOrder: number;
  type: 'TRAIN' | 'BUS';
  stationPairId: string;
  nextDepartures: unknown[];
  /** Journeys added by the home screen. Removed before sending. */
  travelSuggestions?: unknown[];
}

type FavoriteRoute = Pick<Favorite, 'from' | 'to' | 'type'>;

const { enumeration, failover, number, object, string } = JsonDecoder;

const StationRefDecoder = object<StationRef>({ code: string, name: string }, 'StationRefDecoder');

/** An invalid route is dropped without affecting the others. */
const FavoritesDecoder = lenientArray(
  object(
    {
      from: StationRefDecoder,
      to: StationRefDecoder,
      sortOrder: failover(0, number),
      type: enumeration<Favorite['type']>({ TRAIN: 'TRAIN', BUS: 'BUS' }, 'FavoriteTypeDecoder'),
      stationPairId: string,
    },
    'FavoriteDecoder',
  ),
  'FavoritesDecoder',
  LogSource.FAVORITES,
).map((favorites) => favorites as Favorite[]);

/** Returns an empty list if nobody is signed in. */
export async function fetchFavorites(): Promise<Favorite[]> {
  const userId = appStore.get(userIdAtom);
  return userId
    ? FavoritesDecoder.decodeToPromise(await baseFetch(endpoints.favorites(userId), { method: 'GET' }))
    : [];
}

/** Returns the new list, like `deleteFavorite`. */
export async function addFavorite({ from, to, type }: FavoriteRoute): Promise<Favorite[]> {
  const body = JSON.stringify({ from, to, sortOrder: 0, type });
  return (await baseFetch(getOwnFavoritesUrl(), { method: 'POST', body })) as Favorite[];
}

/** If nobody is signed in, this throws synchronously instead of rejecting. */
export function deleteFavorite(favorite: Favorite): Promise<Favorite[]> {
  const [body] = removeTravelSuggestionsFromFavorites([favorite]).map((sent) => JSON.stringify(sent));
  return baseFetch(getOwnFavoritesUrl(), { method: 'DELETE', body }) as Promise<Favorite[]>;
}

/** Saves the order of the favourites. */
export async function updateFavorites(favorites: Favorite[]): Promise<unknown> {
  const body = JSON.stringify(removeTravelSuggestionsFromFavorites(favorites));
  return baseFetch(`${getOwnFavoritesUrl()}/update-sort-order`, { method: 'POST', body });
}

export const hasSimilarFavorite = (candidate: FavoriteRoute, favorites: FavoriteRoute[]): boolean =>
  favorites.some(
    ({ from, to, type }) =>
      from.code === candidate.from.code && to.code === candidate.to.code && type === candidate.type,
  );

function getOwnFavoritesUrl(): string {
  const userId = appStore.get(userIdAtom);
  if (!userId) throw new Error('User is not logged in');
  return endpoints.favorites(userId);
}

const removeTravelSuggestionsFromFavorites = (favorites: Favorite[]): Favorite[] =>
  favorites.map((favorite) => ({ ...favorite, travelSuggestions: [] }));
