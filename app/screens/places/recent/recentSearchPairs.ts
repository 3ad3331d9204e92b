import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useMemo } from 'react';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { appRegionAtom, isSweden } from '../../../core/texts/appRegionState';
import { calculateDistance } from '../../../travel/places/position/calculateDistance';
import { useRoughLocation } from '../../../travel/places/position/useLocation';
import {
  getPositionOfPlace,
  isAutosuggestPlace,
  isNearbyPlace,
  isRecentPlace,
  type Position,
  type RecentPlace,
  type SelectablePlace,
} from '../../../travel/places/selectablePlace';
import { placeRules } from '../placeRules';
import { isStop, mapToRecentPlace, RecentPlaceDecoder } from './recentPlace';

const SearchPairDecoder = JsonDecoder.object(
  { first: RecentPlaceDecoder, second: RecentPlaceDecoder },
  'SearchPairDecoder',
);

/** A recent search, from the first place to the second. */
export type SearchPair = DecodedValue<typeof SearchPairDecoder>;

const pairsDecoder = JsonDecoder.failover([], lenientArray(SearchPairDecoder, 'RecentSearchPairDecoder'));

const createPairsAtom = (key: string, storageKey: string) =>
  createAtom<SearchPair[]>({
    key,
    owner: 'phone',
    default: [],
    persistence: asyncStorageWithSetSelfEffect(storageKey, pairsDecoder),
  });

const norwegianPairs = createPairsAtom(GlobalStateKeys.RecentSearchPairs, '@recentSearchPairs:key');
const swedishPairs = createPairsAtom(GlobalStateKeys.RecentSearchPairsSweden, '@recentSearchPairsSweden:key');

/** The recent searches of the current region. */
const recentSearchPairsSelector = atom(
  (get) => get(isSweden(get(appRegionAtom)) ? swedishPairs : norwegianPairs),
  (get, set, change: (pairs: SearchPair[]) => SearchPair[]) =>
    set(isSweden(get(appRegionAtom)) ? swedishPairs : norwegianPairs, change),
);
recentSearchPairsSelector.debugLabel = GlobalStateKeys.RecentSearchPairsSelector;

/** A place without a position can't be sorted by distance. */
const isValidPlaceForRecentPlaces = (place: SelectablePlace) =>
  (isAutosuggestPlace(place) || isNearbyPlace(place) || isRecentPlace(place)) &&
  getPositionOfPlace(place) !== undefined;

/** The same search in the opposite direction counts as equal. */
const recentSearchPairsAreEqual = (one: SearchPair, other: SearchPair): boolean => {
  const names = (pair: SearchPair) => [pair.first.name, pair.second.name].sort().join('\n');
  return names(one) === names(other);
};

export function useAddRecentSearchPair(): (from: SelectablePlace, to: SelectablePlace) => void {
  const change = useSetAtom(recentSearchPairsSelector);
  return useCallback(
    (from, to) => {
      if (!isValidPlaceForRecentPlaces(from) || !isValidPlaceForRecentPlaces(to)) return;
      const pair = { first: mapToRecentPlace(from as RecentPlace), second: mapToRecentPlace(to as RecentPlace) };
      if (pair.first.name === pair.second.name) return;
      change((pairs) =>
        [pair, ...pairs.filter((other) => !recentSearchPairsAreEqual(pair, other))].slice(0, placeRules.recentSearches),
      );
    },
    [change],
  );
}

export function forgetPairsWithAddresses(): void {
  for (const pairs of [norwegianPairs, swedishPairs]) {
    appStore.set(pairs, (all) => all.filter(({ first, second }) => isStop(first) && isStop(second)));
  }
}

export const useRecentSearchPairs = (): SearchPair[] => useAtomValue(recentSearchPairsSelector);

export function putNearestPlaceFirst(pair: SearchPair, position: Position): SearchPair {
  const [first, second] = [pair.first, pair.second].map((place) => calculateDistance(position, place.position));
  return (first as number) < (second as number) ? pair : { first: pair.second, second: pair.first };
}

/** The recent searches, each starting with the place nearer to the traveller. */
export function useSearchPairsSortedByGeoposition(): SearchPair[] {
  const pairs = useRecentSearchPairs();
  const location = useRoughLocation();
  return useMemo(
    () => (location.status === 'success' ? pairs.map((pair) => putNearestPlaceFirst(pair, location.location)) : pairs),
    [pairs, location],
  );
}
