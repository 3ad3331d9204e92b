import { HomeComponentTitle } from '../../../components/layout/HomeComponentTitle';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { BusOutline24Icon, TrainOutline24Icon } from '../../../design-system/icons';
import { ColorSpinner } from '../../../design-system/Spinners';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { stationTexts } from '../../../travel/stations/stationTexts';
import type { Favorite } from '../../favourites/favoritesApi';
import { getFavoriteTitle } from '../../favourites/getFavoriteTitle';
import { useFavoriteNavigation } from '../../favourites/useFavoriteNavigation';
import { getFavoriteKey, sortFavorites, useFavorites } from '../../favourites/useFavorites';
import { AddFavoritesInvitation } from './AddFavoritesInvitation';
import { FavoriteContent } from './FavoriteContent';
import { homeFavoritesTexts as text } from './homeFavoritesTexts';
import { LoadingFavoriteItemSuggestions } from './LoadingFavoriteItemSuggestions';
import { useExpandableFavoriteItem } from './useExpandableFavoriteItem';
import { getFavoriteSearchKey } from './useFavoriteDepartures';

const analyticsEvents = createAnalyticsEvents('HBO_SHORTCUT_FAVORITES_CLICKED');

interface HomeScreenFavoritesContainerProps {
  onNavigateToFavoriteDepartureDetails: (itinerary: ItineraryV2) => void;
  onNavigateToFavoriteDepartures: (favorite: Favorite, departures: ItineraryV2[]) => void;
}

/** Favourite routes with their next departures. */
export function HomeScreenFavoritesContainer(props: HomeScreenFavoritesContainerProps) {
  const { isFavoritesVisible } = useHomeScreenSettingsContext().settingsState;
  if (!isFavoritesVisible) return null;
  return (
    <RemoteDataBoundary
      dataKey={GlobalSWRKeys.Favorites}
      waiting={
        <Box alignItems="center">
          <ColorSpinner width={30} />
        </Box>
      }
      failed={<LoadFailure message={text('something_went_wrong')} onRetry={retryFailedReads} />}
    >
      <FavoritesSection {...props} />
    </RemoteDataBoundary>
  );
}

function FavoritesSection({
  onNavigateToFavoriteDepartureDetails,
  onNavigateToFavoriteDepartures,
}: HomeScreenFavoritesContainerProps) {
  const { data: favorites = [] } = useFavorites();
  const { navigateToFavorites } = useFavoriteNavigation();
  // Swedish stations can't be favourites.
  if (useIsAppRegionSweden() && favorites.length === 0) return null;
  return (
    <Box>
      <HomeComponentTitle
        title={text('favorites')}
        shouldShowTitleButton
        buttonText={text('change')}
        buttonAccessibilityLabel={`${text('change')} ${text('favorites')}`}
        onPress={() => {
          analyticsEvents.HBO_SHORTCUT_FAVORITES_CLICKED();
          navigateToFavorites();
        }}
      />
      {favorites.length === 0 ? <AddFavoritesInvitation /> : null}
      {sortFavorites(favorites).map((favorite, index) => (
        <HomeScreenFavorites
          key={getFavoriteKey(favorite)}
          favorite={favorite}
          index={index}
          onPress={onNavigateToFavoriteDepartureDetails}
          navigateToDepartures={onNavigateToFavoriteDepartures}
        />
      ))}
    </Box>
  );
}

interface HomeScreenFavoritesProps {
  favorite: Favorite;
  index: number;
  onPress: (itinerary: ItineraryV2) => void;
  navigateToDepartures: (favorite: Favorite, departures: ItineraryV2[]) => void;
}

/** One favourite route. Departures are fetched only while it is expanded. */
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
