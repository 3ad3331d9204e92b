import { useEffect, useState } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import type { AutosuggestResponse } from '../autosuggest/autosuggestDecoders';
import { fetchSearchSuggestions } from '../autosuggest/fetchSearchSuggestions';
import type { OperatorFilter } from '../autosuggest/operatorFilter';
import { useLocation } from '../position/useLocation';
import type { Position } from '../selectable-place/selectablePlace';
import { debounce } from './debounce';

type SuggestionsState = FetchRequestState<AutosuggestResponse>;

const PAUSE = 200;
// One search for the whole app: there is one keyboard.
let lastAcceptedStart = 0;

const search = debounce(
  async (setState: (state: SuggestionsState) => void, ...question: Parameters<typeof fetchSearchSuggestions>) => {
    const start = Date.now();
    try {
      const answer = await fetchSearchSuggestions(...question);
      // An answer that comes later than that to a newer text is of no use.
      if (start <= lastAcceptedStart) return;
      lastAcceptedStart = start;
      setState(SuccessResponse(answer));
    } catch (error) {
      remoteLogger.error(LogSource.PLACE_SEARCH, 'Error loading autosuggestions', error);
      setState(FetchError(error));
    }
  },
  PAUSE,
  false,
);

/** Places for the text typed so far. The last answer stays until the next one comes. */
export function usePlaceSuggestions(
  query: string,
  searchPosition?: Position,
  operatorFilter?: OperatorFilter,
): SuggestionsState {
  const [state, setState] = useState<SuggestionsState>(Loading);
  const location = useLocation();
  const isSweden = useIsAppRegionSweden();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text or position starts a search
  useEffect(() => {
    const position = searchPosition ?? (location.status === 'success' ? location.location : undefined);
    setState((shown) => (shown.type === 'success' ? shown : Loading));
    search(setState, query, position, isSweden ? 'sweden' : undefined, operatorFilter);
  }, [query, location, searchPosition]);
  return state;
}
