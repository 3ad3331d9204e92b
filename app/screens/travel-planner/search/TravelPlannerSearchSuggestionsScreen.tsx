import { useIsFocused } from '@react-navigation/native';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { useDisclosure } from '../../../components/useDisclosure';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { PlaceSearchContent } from '../../places/place-search/PlaceSearchContent';
import { useAddRecentSearchPair } from '../../places/recent/recentSearchPairs';
import type { SelectablePlace } from '../../places/selectable-place/selectablePlace';
import { ItinerariesContainer } from '../results/ItinerariesContainer';
import { contentStateSelector } from '../search-state/contentStateSelector';
import { isSelectedPlace } from '../search-state/placeInputSelection';
import { fromAtom, toAtom } from '../search-state/searchAtoms';
import type { TravelPlannerSearchQuery } from '../search-state/searchQuery';
import { useInitialSearchQuery } from '../search-state/useInitialSearchQuery';
import { SearchForm } from './SearchForm';
import { SearchHeader } from './SearchHeader';
import { SearchSettingsModal } from './settings/SearchSettingsModal';

interface SearchScreenParams {
  predefinedSearchQuery: TravelPlannerSearchQuery;
  /** Opens the settings at once. */
  shouldAutoOpenSearchSettings: boolean;
  fromHomeScreen: boolean;
  fromFavoritesScreen: boolean;
}

export function TravelPlannerSearchSuggestionsScreen() {
  const params = useRouteParams<SearchScreenParams>();
  return (
    <TravelPlannerSearchContainer
      onGoBack={useGoBack(params)}
      predefinedQuery={params.predefinedSearchQuery}
      isNavigationCompleted={useIsNavigationCompleted()}
      shouldAutoOpenSearchSettings={params.shouldAutoOpenSearchSettings ?? false}
    />
  );
}

/** True from the first focus on. */
function useIsNavigationCompleted(): boolean {
  const isFocused = useIsFocused();
  const hasBeenFocused = useRef(false);
  hasBeenFocused.current ||= isFocused;
  return hasBeenFocused.current;
}

/** Back to where the search was opened, even when that isn't the screen below. */
function useGoBack({ fromHomeScreen, fromFavoritesScreen }: Partial<SearchScreenParams>): () => void {
  const navigation = useNavigation();
  return () => {
    if (!fromHomeScreen && !fromFavoritesScreen) return navigation.goBack();
    navigationToPreviousStack(navigation);
    if (fromHomeScreen) {
      navigation.navigate(TabNavigatorRoute.HOME_SCREEN_STACK, { screen: HomeScreenStackRoute.HOME_SCREEN });
    } else {
      navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.FAVORITES });
    }
  };
}

interface TravelPlannerSearchContainerProps {
  onGoBack: () => void;
  predefinedQuery: TravelPlannerSearchQuery | undefined;
  isNavigationCompleted: boolean;
  shouldAutoOpenSearchSettings: boolean;
}

function TravelPlannerSearchContainer({
  onGoBack,
  predefinedQuery,
  isNavigationCompleted,
  shouldAutoOpenSearchSettings,
}: TravelPlannerSearchContainerProps) {
  const isLoaded = useInitialSearchQuery(predefinedQuery);
  const contentState = useAtomValue(contentStateSelector);
  const settings = useDisclosure(shouldAutoOpenSearchSettings);
  const choosePassengers = useLeaveAndReopen(settings);
  useRememberSearch(isLoaded);
  // Before that, the atoms still hold the search of another screen.
  if (!isLoaded) return <Box flex={1} backgroundColor="seaMist" />;
  return (
    <Box flex={1} backgroundColor="white">
      <SearchHeader onGoBack={onGoBack} onOpenSearchSettings={settings.onOpen} />
      <Box flex={1}>
        <SearchForm
          searchContentState={contentState.type}
          isNavigationCompleted={isNavigationCompleted}
          onOpenSearchSettings={settings.onOpen}
        />
        {contentState.type === 'itinerary-results-content-state' ? (
          <ItinerariesContainer searchQuery={contentState.searchQuery} />
        ) : (
          <PlaceSearch field={contentState.field} query={contentState.value} />
        )}
      </Box>
      <SearchSettingsModal
        isVisible={settings.isOpen}
        onClose={settings.onClose}
        onChoosePassengers={choosePassengers}
        wasAutoOpened={shouldAutoOpenSearchSettings}
      />
    </Box>
  );
}

/** The passengers are chosen on a screen of their own; back from there, the settings are open again. */
function useLeaveAndReopen({ onOpen, onClose }: Pick<ReturnType<typeof useDisclosure>, 'onOpen' | 'onClose'>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isAway = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the return to this screen counts
  useEffect(() => {
    if (isFocused && isAway.current) onOpen();
    if (isFocused) isAway.current = false;
  }, [isFocused]);
  return () => {
    isAway.current = true;
    onClose();
    navigation.navigate(MainAppRoute.PASSENGER_SELECTOR_STACK);
  };
}

/** Two chosen places are a search that the traveller may want again. */
function useRememberSearch(isLoaded: boolean): void {
  const addPair = useAddRecentSearchPair();
  const [from, to] = [useAtomValue(fromAtom), useAtomValue(toAtom)];
  useEffect(() => {
    if (isLoaded && isSelectedPlace(from) && isSelectedPlace(to)) addPair(from.value, to.value);
  }, [isLoaded, from, to, addPair]);
}

function PlaceSearch({ field, query }: { field: 'from' | 'to'; query: string }) {
  const [setFrom, setTo] = [useSetAtom(fromAtom), useSetAtom(toAtom)];
  const choose = (set: typeof setFrom, value: SelectablePlace) => set({ type: 'selected-place', value });
  return (
    <PlaceSearchContent
      query={query}
      currentField={field}
      onPlaceSelected={(place, currentField) => choose(currentField === 'from' ? setFrom : setTo, place)}
      onFromAndToSelected={(from, to) => {
        choose(setFrom, from);
        choose(setTo, to);
      }}
    />
  );
}
