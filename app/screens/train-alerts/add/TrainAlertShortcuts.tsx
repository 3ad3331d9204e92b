import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { Box } from '../../../design-system/Box';
import { TrainOutline24Icon } from '../../../design-system/icons';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { Favorite } from '../../favourites/favoritesApi';
import { useFavorites } from '../../favourites/useFavorites';
import {
  ShorcutSuggestionListItem,
  type ShortcutSuggestionItem,
} from '../../places/place-search/ShorcutSuggestionListItem';
import { ShortcutsSectionList } from '../../places/place-search/ShortcutsSectionList';
import { useRecentPlaces } from '../../places/recent/recentPlaces';
import { useSearchPairsSortedByGeoposition } from '../../places/recent/recentSearchPairs';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { StationRef, StationRoute } from '../subscription/StationRef';
import {
  isTrainNSRStop,
  mapFavoriteToRoute,
  mapRecentPairToRoute,
  mapRecentPlaceToStopPlace,
} from '../subscription/subscriptionMappers';

interface ShortcutsProps {
  onRouteSelected: (route: StationRoute) => void;
  onPlaceSelected: (station: StationRef) => void;
  /** Code of the station in the other field. */
  chosenCode: string | undefined;
}

/** Routes and stations to choose without typing. Favourites are added once they have loaded. */
export const TrainAlertShortcuts = (props: ShortcutsProps) => (
  <RemoteDataBoundary
    dataKey={GlobalSWRKeys.Favorites}
    waiting={<Shortcuts {...props} favorites={[]} />}
    failed={<Shortcuts {...props} favorites={[]} />}
  >
    <ShortcutsWithFavorites {...props} />
  </RemoteDataBoundary>
);

const ShortcutsWithFavorites = (props: ShortcutsProps) => (
  <Shortcuts {...props} favorites={useFavorites().data ?? []} />
);

function Shortcuts({
  favorites,
  onRouteSelected,
  onPlaceSelected,
  chosenCode,
}: ShortcutsProps & { favorites: Favorite[] }) {
  const toItem = (route: StationRoute): ShortcutSuggestionItem => ({
    name: getFromAndToText({ from: route.from.name, to: route.to.name }),
    icons: [<TrainOutline24Icon key="train" />],
    accessibilityLabel: `${route.from.name} ${text('to')} ${route.to.name}. ${text('train_route')}.`,
    onPress: () => onRouteSelected(route),
  });
  const sections = [
    { title: text('favorites'), data: useFavoritesSection(favorites).map(toItem) },
    { title: text('recent_searches'), data: useRecentSearchPairsSection().map(toItem) },
    { title: text('recent'), data: useRecentPlacesSection(onPlaceSelected, chosenCode) },
  ];
  const offered = sections.filter(({ data }) => isNonEmptyArray(data));
  return (
    <Box flex={1} backgroundColor={offered.length > 0 ? 'white' : undefined}>
      <ShortcutsSectionList sections={offered} renderItem={(item) => <ShorcutSuggestionListItem item={item} />} />
    </Box>
  );
}

const useFavoritesSection = (favorites: Favorite[]) =>
  favorites.filter(({ type }) => type === 'TRAIN').map(mapFavoriteToRoute);

const useRecentSearchPairsSection = () =>
  useSearchPairsSortedByGeoposition()
    .filter(({ first, second }) => isTrainNSRStop(first) && isTrainNSRStop(second))
    .map(mapRecentPairToRoute);

const useRecentPlacesSection = (
  onPlaceSelected: ShortcutsProps['onPlaceSelected'],
  chosenCode: string | undefined,
): ShortcutSuggestionItem[] =>
  useRecentPlaces()
    .filter(isTrainNSRStop)
    .map((place) => ({ ...mapRecentPlaceToStopPlace(place), shortDescription: place.shortDescription }))
    .filter(({ code }) => code !== chosenCode)
    .map(({ code, name, shortDescription }) => ({
      name,
      shortDescription,
      icons: [<TrainOutline24Icon key="train" />],
      onPress: () => onPlaceSelected({ code, name }),
    }));
