import { baseFetch } from '../../../core/http/baseFetch';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { type AutosuggestResponse, autosuggestResponseDecoder } from '../../../travel/places/autosuggestDecoders';
import type { Position } from '../../../travel/places/selectablePlace';
import { LOCATION_SERVICE } from './locationService';

/** Places that match the typed text. In the Swedish region, the origin is "sweden". */
export async function fetchSearchSuggestions(
  query: string,
  position?: Position,
  searchOrigin?: string,
  operatorFilter?: OperatorFilter,
): Promise<AutosuggestResponse> {
  const parameters = [
    `query=${encodeQueryText(query)}`,
    position && `position=${position.latitude},${position.longitude}`,
    searchOrigin && `searchOrigin=${searchOrigin}`,
    operatorFilter && `operatorFilter=${operatorFilter}`,
  ];
  const answer = await baseFetch(`${LOCATION_SERVICE}/places/autosuggest?${parameters.filter(Boolean).join('&')}`);
  return answer === undefined ? { suggestions: [] } : autosuggestResponseDecoder.decodeToPromise(answer);
}

const encodeQueryText = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
