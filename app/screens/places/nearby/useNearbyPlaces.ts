import { useEffect, useState } from 'react';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { useLocation } from '../../../travel/places/position/useLocation';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import { fetchNearbyPlaces } from './fetchNearbyPlaces';

type NearbyLoadable = Exclude<LocalLoadable<[NearbyPlace, ...NearbyPlace[]]>, { state: 'hasError' }>;

/** The last known places near the traveller; none in Sweden, where nobody answers for them. */
export function useNearbyPlaces(operatorFilter?: OperatorFilter): NearbyPlace[] {
  const [places, setPlaces] = useState<NearbyPlace[]>([]);
  useNearbySearch(operatorFilter, { onAnswer: setPlaces });
  return places;
}

/** The same for screens that show a loader; without permission it stays "loading". A new occasion looks again. */
export function useNearbyPlacesLoadable(operatorFilter?: OperatorFilter, occasion = 0): NearbyLoadable {
  const [loadable, setLoadable] = useState<NearbyLoadable>({ state: 'loading' });
  useNearbySearch(operatorFilter, {
    occasion,
    onStart: () => setLoadable({ state: 'loading' }),
    onAnswer: (places) =>
      setLoadable(isNonEmptyArray(places) ? { state: 'hasValue', content: places } : { state: 'hasNoValue' }),
    onNoSearch: () => setLoadable({ state: 'hasNoValue' }),
  });
  return loadable;
}

interface NearbySearchEvents {
  occasion?: number;
  onStart?: () => void;
  onAnswer: (places: NearbyPlace[]) => void;
  /** The position is known to be missing, or lies with Sweden's travellers. */
  onNoSearch?: () => void;
}

function useNearbySearch(operatorFilter: OperatorFilter | undefined, events: NearbySearchEvents): void {
  const location = useLocation(false, events.occasion);
  const { appRegion } = useAppRegionContext();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the position and the filter start a search
  useEffect(() => {
    if (location.status === 'init') return;
    if (location.status !== 'success' || isSweden(appRegion)) return events.onNoSearch?.();
    let isWanted = true;
    events.onStart?.();
    fetchNearbyPlaces(location.location, operatorFilter).then((places) => isWanted && events.onAnswer(places));
    return () => {
      isWanted = false;
    };
  }, [location, operatorFilter]);
}
