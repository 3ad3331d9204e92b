import type { Moment } from 'moment-timezone';
import { LegMode } from '../../legs/LegMode';
import { fetchTravelSuggestions, type SearchPlace, type TravelPlannerResponse } from '../api/fetchTravelSuggestions';
import type { SearchContext } from '../api/SearchContext';
import { toSearchPlace } from '../api/toSearchPlace';
import type { SearchQuery } from '../searchQuery';

export type FetchedPage = Omit<TravelPlannerResponse, 'suggestions'> & {
  itineraries: TravelPlannerResponse['suggestions'];
};

interface PageRequest {
  searchQuery: SearchQuery;
  time: Moment;
  arriveBy: boolean;
  searchContext: SearchContext;
  /** Journeys that depart before this time are left out. */
  earliestDeparture: string | undefined;
}

const OWN_WAYS: readonly LegMode[] = [LegMode.WALK, LegMode.BIKE];

/** One page of search results; undefined if the device's position is needed and can't be found. */
export async function fetchPage({
  searchQuery,
  time,
  arriveBy,
  searchContext,
  earliestDeparture,
}: PageRequest): Promise<FetchedPage | undefined> {
  const places = await findPlaces(searchQuery);
  if (!places) return undefined;
  const { includeModes, operatorQuery } = searchQuery.filterSelection;
  // Walks and bike rides are searched for separately.
  const rides = includeModes.filter((mode) => !OWN_WAYS.includes(mode));
  const filter = { includeModes: rides, ...(operatorQuery && { operatorQuery }) };
  const { suggestions, ...lists } = await fetchTravelSuggestions(...places, time, arriveBy, filter, searchContext);
  const earliest = earliestDeparture ? Date.parse(earliestDeparture) : Number.NEGATIVE_INFINITY;
  return { ...lists, itineraries: suggestions.filter(({ departure }) => Date.parse(departure) >= earliest) };
}

async function findPlaces({ from, to }: SearchQuery): Promise<[from: SearchPlace, to: SearchPlace] | undefined> {
  try {
    return [await toSearchPlace(from), await toSearchPlace(to)];
  } catch {
    return undefined;
  }
}
