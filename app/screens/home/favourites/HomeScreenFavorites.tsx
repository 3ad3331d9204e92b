import { LoadFailure } from '../../../components/messages/LoadFailure';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Expandable } from '../../../design-system/Expandable';
import { BusOutline24Icon, TrainOutline24Icon } from '../../../design-system/icons';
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
        failed={<LoadFailure message={stationTexts('search_result_general_message')} onRetry={retryFailedReads} />}
      >
        <FavoriteContent favorite={favorite} onPress={onPress} navigateToDepartures={navigateToDepartures} />
      </RemoteDataBoundary>
    </Expandable>
  );
}
