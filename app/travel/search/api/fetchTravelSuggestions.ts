import type { Moment } from 'moment-timezone';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { formatServerDate } from '../../../core/formatting/backendDateFormats';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/itineraryEndpoints';
import { LogSource } from '../../../core/logging/LogSource';
import { ItineraryV2Decoder, ValueTagsDecoder } from '../../itineraries/itineraryV2';
import { TravelPlannerDeviationMessagesDecoder, TravelPlannerMessagesDecoder } from '../../itineraries/plannerMessages';
import type { LegMode } from '../../legs/LegMode';
import type { ExternalReference, Position } from '../../places/selectablePlace';
import type { SearchContext } from './SearchContext';

export interface SearchPlace extends Position {
  userQuery: { searchTerm: string };
  externalReferences: ExternalReference[];
}

export interface SearchFilter {
  operatorQuery?: string;
  includeModes: LegMode[];
}

export const TravelPlannerResponseDecoder = JsonDecoder.object(
  {
    suggestions: lenientArray(ItineraryV2Decoder, 'SuggestionsDecoder', LogSource.TRAVEL_PLANNER),
    permittedValueTags: ValueTagsDecoder,
    messages: TravelPlannerMessagesDecoder,
    plannedDeviationMessages: TravelPlannerDeviationMessagesDecoder,
    unexpectedDeviationMessages: TravelPlannerMessagesDecoder,
  },
  'TravelPlannerResponseDecoder',
);

export type TravelPlannerResponse = DecodedValue<typeof TravelPlannerResponseDecoder>;

/** Searches for journeys. Rejects with the backend's error, or with a decoding error if the answer is invalid. */
export async function fetchTravelSuggestions(
  from: SearchPlace,
  to: SearchPlace,
  date: Moment,
  arriveBy: boolean,
  { operatorQuery, includeModes }: SearchFilter,
  searchContext: SearchContext,
  signal?: AbortSignal,
): Promise<TravelPlannerResponse> {
  const body = {
    from,
    to,
    date: formatServerDate(date),
    arriveBy,
    filter: { operatorQuery, includeModes },
    searchContext,
  };
  const json = await baseFetch(endpoints.travelPlannerSearch(), {
    method: 'POST',
    headers: { Accept: 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  const result = TravelPlannerResponseDecoder.decode(json);
  if (!result.isOk) throw result.error;
  const { suggestions, permittedValueTags, messages, plannedDeviationMessages, unexpectedDeviationMessages } =
    result.value;
  return { suggestions, permittedValueTags, messages, plannedDeviationMessages, unexpectedDeviationMessages };
}
