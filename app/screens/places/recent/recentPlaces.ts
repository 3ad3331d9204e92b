import { useEffect, useMemo, useState } from 'react';
import { removeDuplicates } from '../../../core/decoding/objects';
import { lenientArray } from '../../../core/decoding/recovery';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import { keyValueStore } from '../../../platform/keyValueStore';
import type { PlaceDetails, RecentPlace } from '../../../travel/places/selectablePlace';
import { placeRules } from '../placeRules';
import { isStop, mapToRecentPlace, RecentPlaceDecoder } from './recentPlace';
import { forgetPairsWithAddresses, useRecentSearchPairs } from './recentSearchPairs';

const KEY = '@travelPlannerRecentSearch:key';

const listDecoder = lenientArray(RecentPlaceDecoder, 'RecentPlacesListDecoder');

async function getRecentPlaces(): Promise<RecentPlace[]> {
  const stored = await keyValueStore.getItem(KEY);
  if (stored === null) return [];
  try {
    return await listDecoder.decodeToPromise(JSON.parse(stored));
  } catch (error) {
    const message = 'Failed to parse recent places from async storage, returning empty list.';
    remoteLogger.warn(LogSource.TRAVEL_PLANNER, message, error);
    return [];
  }
}

async function change(toNext: (places: RecentPlace[]) => RecentPlace[]): Promise<void> {
  try {
    await keyValueStore.setItem(KEY, JSON.stringify(toNext(await getRecentPlaces())));
  } catch (error) {
    const message = 'Failed to save recent places to async storage. This error is ignored.';
    remoteLogger.warn(LogSource.TRAVEL_PLANNER, message, error);
  }
}

let lastWrite = Promise.resolve();

/** Runs one at a time, so that places don't overwrite each other. Sweden uses recent searches instead. */
export async function addRecentPlace(place: PlaceDetails, appRegion: AppRegion): Promise<void> {
  if (isSweden(appRegion)) return;
  lastWrite = lastWrite.then(() =>
    change((places) =>
      removeDuplicates([mapToRecentPlace(place), ...places], 'name').slice(0, placeRules.recentPlaces),
    ),
  );
  await lastWrite;
}

/** Called for the next traveller on this phone. Keeps stations, but removes addresses, which may be private. */
export async function forgetRecentAddresses(): Promise<void> {
  forgetPairsWithAddresses();
  lastWrite = lastWrite.then(() => change((places) => places.filter(isStop)));
  await lastWrite;
}

/** The places of the recent searches, without duplicates. */
export function useRecentSearchPairsSweden(): RecentPlace[] {
  const pairs = useRecentSearchPairs();
  return useMemo(
    () => removeDuplicates([...pairs.map(({ first }) => first), ...pairs.map(({ second }) => second)], 'name'),
    [pairs],
  );
}

export function useRecentPlaces(): RecentPlace[] {
  const { appRegion } = useAppRegionContext();
  const fromPairs = useRecentSearchPairsSweden();
  const [places, setPlaces] = useState<RecentPlace[]>([]);
  // Each region has its own list.
  useEffect(() => {
    let isWanted = true;
    getRecentPlaces().then((stored) => isWanted && setPlaces(stored), doNothingAndReturnUndefined);
    return () => {
      isWanted = false;
    };
  }, [appRegion]);
  return isSweden(appRegion) ? fromPairs : places;
}
