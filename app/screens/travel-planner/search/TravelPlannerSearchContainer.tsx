import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { dataOwnerAtom } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import { Box } from '../../../design-system/Box';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { JourneyType } from '../../../travel/search/journeyState';
import { isSelectedPlace, type PlaceInputSelection } from '../../../travel/search/placeInputSelection';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { fromAtom, toAtom } from '../../../travel/search/searchAtoms';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';
import { PlaceSearchContent } from '../../places/place-search/PlaceSearchContent';
import { useAddRecentSearchPair } from '../../places/recent/recentSearchPairs';
import { ItinerariesContainer } from '../results/ItinerariesContainer';
import { contentStateSelector, type SearchContentState } from './contentStateSelector';
import { SearchForm } from './SearchForm';
import { SearchHeader } from './SearchHeader';
import { SearchSettingsModal } from './settings/SearchSettingsModal';
import { useInitialSearchQuery } from './useInitialSearchQuery';
import { useReturnToResults } from './useReturnToResults';

interface TravelPlannerSearchContainerProps {
  onGoBack: () => void;
  predefinedQuery: TravelPlannerSearchQuery | undefined;
  isNavigationCompleted: boolean;
  shouldAutoOpenSearchSettings: boolean;
}

export function TravelPlannerSearchContainer({
  onGoBack,
  predefinedQuery,
  isNavigationCompleted,
  shouldAutoOpenSearchSettings,
}: TravelPlannerSearchContainerProps) {
  useForgetOldRoundTrip(predefinedQuery);
  const isLoaded = useInitialSearchQuery(predefinedQuery);
  const { contentState, isInFront } = useOwnContentState();
  const settings = useDisclosure(shouldAutoOpenSearchSettings);
  useRememberSearch(isLoaded);
  const returnToResults = useReturnToResults(isLoaded);
  // Until then, the atoms still hold the search of another screen.
  if (!isLoaded) return <Box flex={1} backgroundColor="seaMist" />;
  return (
    <Box flex={1} backgroundColor="white">
      <SearchHeader onGoBack={() => returnToResults() || onGoBack()} onOpenSearchSettings={settings.onOpen} />
      <Box flex={1}>
        <SearchForm
          searchContentState={contentState.type}
          isNavigationCompleted={isNavigationCompleted}
          onOpenSearchSettings={settings.onOpen}
        />
        {contentState.type === 'itinerary-results-content-state' ? (
          <ItinerariesContainer
            searchQuery={contentState.searchQuery}
            isInFront={isInFront}
            onOpenSearchSettings={settings.onOpen}
          />
        ) : (
          <PlaceSearch field={contentState.field} query={contentState.value} />
        )}
      </Box>
      <SearchSettingsModal {...settings} isAutoOpened={shouldAutoOpenSearchSettings} />
    </Box>
  );
}

/** Clears the outbound journey of an earlier round trip. Otherwise the new search would begin with the return. */
function useForgetOldRoundTrip(predefinedQuery: TravelPlannerSearchQuery | undefined): void {
  const store = useStore();
  const [isNewSearch] = useState(predefinedQuery?.journeyState?.type !== JourneyType.RoundTrip);
  useEffect(() => {
    if (isNewSearch) store.set(roundTripItinerarySelectionsAtom, RESET);
  }, [store, isNewSearch]);
}

/** The search for the return covers this screen and shares its atoms. A covered screen keeps its old content. */
function useOwnContentState(): { contentState: SearchContentState; isInFront: boolean } {
  const isInFront = useIsInFrontWithOwnPlaces();
  const current = useAtomValue(contentStateSelector);
  const [shown, setShown] = useState(current);
  if (isInFront && shown !== current) setShown(current);
  return { contentState: isInFront ? current : shown, isInFront };
}

/**
 * Restores this screen's places when the traveller comes back from the search for the return, which may have changed
 * them. Returns false while another screen covers this one, and until that is done.
 */
function useIsInFrontWithOwnPlaces(): boolean {
  const store = useStore();
  const isFocused = useIsFocused();
  const [areRestored, setAreRestored] = useState(true);
  if (!isFocused && areRestored) setAreRestored(false);
  const places = useRef<PlaceInputSelection[]>([]);
  useFocusEffect(
    useCallback(() => {
      const [from, to] = places.current;
      // After the login has ended, the places stay hidden until the same traveller is back.
      if (from && to && isSelectedPlace(from) && isSelectedPlace(to) && store.get(endedLoginAtom) === null) {
        store.set(fromAtom, from);
        store.set(toAtom, to);
      }
      setAreRestored(true);
      return () => {
        places.current = [store.get(fromAtom), store.get(toAtom)];
      };
    }, [store]),
  );
  // Forget the places when another traveller signs in. Signing in to buy, or again, keeps them.
  useWhenTravellerLeaves(() => {
    places.current = [];
  }, dataOwnerAtom);
  return isFocused && areRestored;
}

/** Adds the search to the recent ones as soon as both places are chosen. */
function useRememberSearch(isLoaded: boolean): void {
  const addPair = useAddRecentSearchPair();
  const isFocused = useIsFocused();
  const [from, to] = [useAtomValue(fromAtom), useAtomValue(toAtom)];
  useEffect(() => {
    if (isLoaded && isFocused && isSelectedPlace(from) && isSelectedPlace(to)) addPair(from.value, to.value);
  }, [isLoaded, isFocused, from, to, addPair]);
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
