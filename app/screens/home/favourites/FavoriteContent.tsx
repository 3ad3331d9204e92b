import { Text } from '../../../design-system/Text';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { stationTexts } from '../../../travel/stations/stationTexts';
import type { Favorite } from '../../favourites/favoritesApi';
import { HomeScreenFavoriteItemSuggestionList } from './HomeScreenFavoriteItemSuggestionList';
import { homeFavoritesTexts } from './homeFavoritesTexts';
import { LoadingFavoriteItemSuggestions } from './LoadingFavoriteItemSuggestions';
import { useFavoriteDepartures } from './useFavoriteDepartures';

interface FavoriteContentProps {
  favorite: Favorite;
  onPress: (itinerary: ItineraryV2) => void;
  navigateToDepartures: (favorite: Favorite, departures: ItineraryV2[]) => void;
}

/** The next departures of an expanded favourite. */
export function FavoriteContent({ favorite, onPress, navigateToDepartures }: FavoriteContentProps) {
  const { departures, state, noMoreSuggestions, laterRequest, fetchLater, refresh } = useFavoriteDepartures(favorite);
  if (state === 'loading') return <LoadingFavoriteItemSuggestions />;
  if (state !== 'known') {
    return (
      <Text variant="sm" accessibilityLiveRegion="polite">
        {state === 'none' ? homeFavoritesTexts('my_places_empty') : stationTexts('search_result_general_message')}
      </Text>
    );
  }
  return (
    <HomeScreenFavoriteItemSuggestionList
      favorite={favorite}
      suggestions={departures}
      noMoreSuggestions={noMoreSuggestions}
      onPress={onPress}
      navigateToDepartures={navigateToDepartures}
      fetchLaterDeparturesRequest={laterRequest}
      startFetchLaterDeparturesRequest={fetchLater}
      onRefresh={refresh}
    />
  );
}
