import { type Atom, atom } from 'jotai';
import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { LOCATION_SERVICE } from '../../places/autosuggest/locationService';
import { NearbyPlacesResponseDecoder } from '../../places/nearby/fetchNearbyPlaces';

const FIRST_ZONE = 'Zone 1';

/** Whether a stop is in the operator's first zone. False after a failure. */
export async function fetchIsStoppingPlaceOperatedByOperator(
  stopCode: string,
  operator: OperatorFilter,
): Promise<boolean> {
  try {
    const answer = await baseFetch(
      urlPath`${LOCATION_SERVICE}/places/v1/nearby?nsrCode=${stopCode}&searchProvider=NSR&operatorFilter=${operator}`,
    );
    const { results } = await NearbyPlacesResponseDecoder.decodeToPromise(answer);
    return results.some(({ shortDescription }) => shortDescription === FIRST_ZONE);
  } catch {
    return false;
  }
}

interface StoppingPlaces {
  stoppingPlaces: string[];
  operator: OperatorFilter;
}

const selectors = new Map<string, Atom<Promise<boolean>>>();

/** Cached, so that each set of stops is only requested once. */
export function isStoppingPlacesOperatedByOperatorSelectorFamily({ stoppingPlaces, operator }: StoppingPlaces) {
  const key = JSON.stringify([operator, stoppingPlaces]);
  const selector =
    selectors.get(key) ??
    atom(async () => {
      const ask = (code: string) => fetchIsStoppingPlaceOperatedByOperator(code, operator);
      return (await Promise.all(stoppingPlaces.map(ask))).some(Boolean);
    });
  selector.debugLabel = `${GlobalStateKeys.IsStoppingPlacesOperatedByOperatorSelectorFamily} ${key}`;
  selectors.set(key, selector);
  return selector;
}
