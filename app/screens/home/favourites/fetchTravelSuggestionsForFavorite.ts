import moment from 'moment-timezone';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { fetchTravelSuggestions, type SearchPlace } from '../../../travel/search/api/fetchTravelSuggestions';
import { SearchContext } from '../../../travel/search/api/SearchContext';
import type { Favorite } from '../../favourites/favoritesApi';

export interface FavoriteWithSuggestions extends Favorite {
  travelSuggestions?: ItineraryV2[];
}

const REGISTER = 'NSR';

/** A stop for the planner, given by its id in the national register instead of its position. */
export const getTravelSuggestionsSearchQueryUsingNSR = ({ code, name }: Favorite['from']): SearchPlace | undefined =>
  code.includes(REGISTER)
    ? {
        latitude: 0,
        longitude: 0,
        userQuery: { searchTerm: name },
        externalReferences: [{ origin: REGISTER, id: code }],
      }
    : undefined;

/** The favourite with its next departures. Unchanged if one of its stops isn't in the national register. */
export async function fetchTravelSuggestionsForFavorite(
  favorite: Favorite,
  searchTime = moment(),
): Promise<FavoriteWithSuggestions> {
  const [from, to] = [favorite.from, favorite.to].map(getTravelSuggestionsSearchQueryUsingNSR);
  if (!from || !to) return favorite as FavoriteWithSuggestions;
  const filter = { includeModes: [favorite.type] };
  const answer = await fetchTravelSuggestions(from, to, searchTime, false, filter, SearchContext.FAVORITES);
  return { ...favorite, travelSuggestions: answer.suggestions };
}
