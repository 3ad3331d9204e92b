import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { Expandable } from '../../../design-system/Expandable';
import { BusOutline24Icon, TrainOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { stationTexts } from '../../../travel/stations/stationTexts';
import { getFavoriteTitle } from '../../favourites/getFavoriteTitle';
import type { Favorite } from '../../user-account/api/favoritesApi';
import { FavoriteContent } from './FavoriteContent';
import { homeFavoritesTexts as text } from './homeFavoritesTexts';
import { LoadingFavoriteItemSuggestions } from './LoadingFavoriteItemSuggestions';
import { useExpandableFavoriteItem } from './useExpandableFavoriteItem';
import { getFavoriteSearchKey } from './useFavoriteDepartures';

interface HomeScreenFavoritesProps {
  favorite: Favorite;
  index: number;
  onPress: (itinerary: ItineraryV2) => void;
  navigateToDepartures: (favorite: Favorite, departures: ItineraryV2[]) => void;
}

/** One favourite route. Only an open one is searched for. */
export function HomeScreenFavorites({ favorite, onPress, navigateToDepartures }: HomeScreenFavoritesProps) {
  const { isFavoriteExpanded, onFavoriteToggle } = useExpandableFavoriteItem(favorite);
  const title = getFavoriteTitle(favorite);
  return (
    <Expandable
      variant="list"
      size="sm"
      title={title}
      accessibilityLabel={`${text('favorite')}: ${title}`}
      leftIcon={favorite.type === 'BUS' ? <BusOutline24Icon /> : <TrainOutline24Icon />}
      isExpanded={isFavoriteExpanded}
      onToggle={onFavoriteToggle}
    >
      <RemoteDataBoundary
        dataKey={getFavoriteSearchKey(favorite)}
        waiting={<LoadingFavoriteItemSuggestions />}
        failed={
          <Text variant="sm" accessibilityLiveRegion="polite">
            {stationTexts('search_result_general_message')}
          </Text>
        }
      >
        <FavoriteContent favorite={favorite} onPress={onPress} navigateToDepartures={navigateToDepartures} />
      </RemoteDataBoundary>
    </Expandable>
  );
}
