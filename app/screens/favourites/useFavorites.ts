import useSWR, { type MutatorOptions } from 'swr';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../core/session/userIdAtom';
import { type Favorite, fetchFavorites } from './favoritesApi';

/**
 * The signed-in traveller's favourites, shared by all screens. Suspends until the first response and throws if that
 * fails, so it needs a `RemoteDataBoundary`.
 */
export function useFavorites(fallbackData?: Favorite[]) {
  const key = useUserId() ? GlobalSWRKeys.Favorites : null;
  return useSWR<Favorite[]>(key, fetchFavorites, fallbackData && { fallbackData });
}

/** Includes the type, because a train route and a bus route can share the same stations. */
export const getFavoriteKey = ({ stationPairId, type }: Pick<Favorite, 'stationPairId' | 'type'>): string =>
  `${stationPairId}-${type}`;

/** Sorts by the traveller's own order. */
export const sortFavorites = (favorites: Favorite[]): Favorite[] =>
  [...favorites].sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0));

const ID_WHILE_ADDING = '0';

/** A placeholder in the list until the backend has responded. */
export const toFavoriteBeingAdded = (route: Pick<Favorite, 'from' | 'to' | 'type'>): Favorite => ({
  ...route,
  sortOrder: 0,
  stationPairId: ID_WHILE_ADDING,
  nextDepartures: [],
});

export const isBeingAdded = ({ stationPairId }: Favorite): boolean => stationPairId === ID_WHILE_ADDING;

/** Shows a change immediately, then the list that the backend returns. A failed change is undone. */
export const showChangeAtOnce = (change: (favorites: Favorite[]) => Favorite[]): MutatorOptions<Favorite[]> => ({
  optimisticData: (_, shown = []) => change(shown),
  populateCache: (answer, former = []) => (Array.isArray(answer) ? answer : former),
});
