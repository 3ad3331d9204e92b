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
  /** Either nothing is near, or nobody knows. */
  | { state: 'hasNoValue'; isNothingNear: boolean };

/** The last known places near the traveller; none in Sweden, where nobody answers for them. */
export function useNearbyPlaces(operatorFilter?: OperatorFilter): NearbyPlace[] {
  const [places, setPlaces] = useState<NearbyPlace[]>([]);
  useNearbySearch(operatorFilter, { onAnswer: (found = []) => setPlaces(found) });
  return places;
}

/** The same for screens that show a loader; without permission it stays "loading". A new occasion looks again. */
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
  /** Without places after a failure. */
  onAnswer: (places: NearbyPlace[] | undefined) => void;
  /** The position is known to be missing, or lies with Sweden's travellers. */
  onNoSearch?: () => void;
}

function useNearbySearch(operatorFilter: OperatorFilter | undefined, events: NearbySearchEvents): void {
  const location = useLocation(false, events.occasion);
  const { appRegion } = useAppRegionContext();
  const isAnswered = useEffectEvent(() => !isSweden(appRegion));
  const tellStart = useEffectEvent(() => events.onStart?.());
  const tellAnswer = useEffectEvent(events.onAnswer);
  const tellNoSearch = useEffectEvent(() => events.onNoSearch?.());
  // Another region alone starts no search.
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
