import { useEffect, useEffectEvent, useState } from 'react';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { useLocation } from '../../../travel/places/position/useLocation';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import { askForNearbyPlaces } from './fetchNearbyPlaces';

export type NearbyLoadable =
  | Extract<LocalLoadable<[NearbyPlace, ...NearbyPlace[]]>, { state: 'loading' | 'hasValue' }>
  /** `isNothingNear` is false if the lookup failed. */
  | { state: 'hasNoValue'; isNothingNear: boolean };

/** The last known places nearby. Always empty in Sweden, where the backend has none. */
export function useNearbyPlaces(operatorFilter?: OperatorFilter): NearbyPlace[] {
  const [places, setPlaces] = useState<NearbyPlace[]>([]);
  useNearbySearch(operatorFilter, { onAnswer: (found = []) => setPlaces(found) });
  return places;
}

/**
 * Like `useNearbyPlaces`, but with a loading state, which stays without access to the position. A new `occasion`
 * searches again.
 */
export function useNearbyPlacesLoadable(operatorFilter?: OperatorFilter, occasion = 0): NearbyLoadable {
  const [loadable, setLoadable] = useState<NearbyLoadable>({ state: 'loading' });
  useNearbySearch(operatorFilter, {
    occasion,
    onStart: () => setLoadable({ state: 'loading' }),
    onAnswer: (places) =>
      setLoadable(
        places && isNonEmptyArray(places)
          ? { state: 'hasValue', content: places }
          : { state: 'hasNoValue', isNothingNear: places !== undefined },
      ),
    onNoSearch: () => setLoadable({ state: 'hasNoValue', isNothingNear: false }),
  });
  return loadable;
}

interface NearbySearchEvents {
  occasion?: number;
  onStart?: () => void;
  /** Undefined after a failure. */
  onAnswer: (places: NearbyPlace[] | undefined) => void;
  /** Called if there is no search: the position is unavailable, or the region is Sweden. */
  onNoSearch?: () => void;
}

function useNearbySearch(operatorFilter: OperatorFilter | undefined, events: NearbySearchEvents): void {
  const location = useLocation(false, events.occasion);
  const { appRegion } = useAppRegionContext();
  const isAnswered = useEffectEvent(() => !isSweden(appRegion));
  const tellStart = useEffectEvent(() => events.onStart?.());
  const tellAnswer = useEffectEvent(events.onAnswer);
  const tellNoSearch = useEffectEvent(() => events.onNoSearch?.());
  // Changing the region alone doesn't start a search.
  useEffect(() => {
    if (location.status === 'init') return;
    if (location.status !== 'success' || !isAnswered()) return tellNoSearch();
    let isWanted = true;
    tellStart();
    askForNearbyPlaces(location.location, operatorFilter).then((places) => isWanted && tellAnswer(places));
    return () => {
      isWanted = false;
    };
  }, [location, operatorFilter]);
}
