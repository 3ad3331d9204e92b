import useSWR, { type MutatorOptions } from 'swr';
import { GlobalSWRKeys } from '../../core/remoteData/GlobalSWRKeys';
import { useUserId } from '../../core/session/userIdAtom';
import { type Favorite, fetchFavorites } from './favoritesApi';

/**
 * The favourite routes of whoever is signed in, shared by all screens. Waits for the first answer and throws when there is
 * none: draw it within a `RemoteDataBoundary`.
 */
export function useFavorites(fallbackData?: Favorite[]) {
  const key = useUserId() ? GlobalSWRKeys.Favorites : null;
  return useSWR<Favorite[]>(key, fetchFavorites, fallbackData && { fallbackData });
}

/** A route by train and one by bus can have the same pair of stations. */
export const getFavoriteKey = ({ stationPairId, type }: Pick<Favorite, 'stationPairId' | 'type'>): string =>
  `${stationPairId}-${type}`;

/** In the traveller's own order. */
export const sortFavorites = (favorites: Favorite[]): Favorite[] =>
  [...favorites].sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0));

const ID_WHILE_ADDING = '0';

/** The entry that stands in the list until the backend has answered. */
export const toFavoriteBeingAdded = (route: Pick<Favorite, 'from' | 'to' | 'type'>): Favorite => ({
  ...route,
  sortOrder: 0,
  stationPairId: ID_WHILE_ADDING,
  nextDepartures: [],
});

export const isBeingAdded = ({ stationPairId }: Favorite): boolean => stationPairId === ID_WHILE_ADDING;

/** Shows a change at once, then what the backend answers: the new list. A failed change is taken back. */
export const showChangeAtOnce = (change: (favorites: Favorite[]) => Favorite[]): MutatorOptions<Favorite[]> => ({
  optimisticData: (_, shown = []) => change(shown),
  populateCache: (answer, former = []) => (Array.isArray(answer) ? answer : former),
});
