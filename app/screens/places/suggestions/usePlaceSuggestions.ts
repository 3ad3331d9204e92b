import { useEffect, useEffectEvent, useState } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { useRetry } from '../../../core/remoteData/failedReads';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import type { AutosuggestResponse } from '../../../travel/places/autosuggestDecoders';
import { useRoughLocation } from '../../../travel/places/position/useLocation';
import type { Position } from '../../../travel/places/selectablePlace';
import { fetchSearchSuggestions } from '../autosuggest/fetchSearchSuggestions';
import { debounce } from './debounce';

type SuggestionsState = FetchRequestState<AutosuggestResponse>;

const PAUSE_IN_TYPING = 200;

// Numbers the searches by start, so that a slow response doesn't replace a newer one.
let lastStarted = 0;
let lastAccepted = 0;

async function search(
  showState: (state: SuggestionsState) => void,
  ...request: Parameters<typeof fetchSearchSuggestions>
): Promise<void> {
  lastStarted += 1;
  const number = lastStarted;
  try {
    const answer = await fetchSearchSuggestions(...request);
    if (number <= lastAccepted) return;
    lastAccepted = number;
    showState(SuccessResponse(answer));
  } catch (error) {
    remoteLogger.error(LogSource.PLACE_SEARCH, 'Error loading autosuggestions', error);
    if (number > lastAccepted) showState(FetchError(error));
  }
}

/** Shared by all place fields. */
const searchAfterPause = debounce(search, PAUSE_IN_TYPING, false);

/** Places that match the typed text, near the given position or else near the device. */
export function usePlaceSuggestions(
  query: string,
  searchPosition?: Position,
  operatorFilter?: OperatorFilter,
): SuggestionsState {
  const [state, setState] = useState<SuggestionsState>(Loading);
  const location = useRoughLocation();
  const { appRegion } = useAppRegionContext();
  const { latitude, longitude } = searchPosition ?? {};

  const start = () => {
    const position = searchPosition ?? (location.status === 'success' ? location.location : undefined);
    setState((shown) => (shown.type === 'success' ? shown : Loading));
    searchAfterPause(setState, query, position, isSweden(appRegion) ? 'sweden' : undefined, operatorFilter);
  };
  const startNow = useEffectEvent(start);
  // A change of the filter or region doesn't start a search.
  useEffect(() => startNow(), [query, location, latitude, longitude]);
  useRetry(state.type === 'error', start);
  return state;
}
