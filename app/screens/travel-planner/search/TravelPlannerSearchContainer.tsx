import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { dataOwnerAtom } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { JourneyType } from '../../../travel/search/journeyState';
import { isSelectedPlace } from '../../../travel/search/placeInputSelection';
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
  const contentState = useOwnContentState();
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
          <ItinerariesContainer searchQuery={contentState.searchQuery} onOpenSearchSettings={settings.onOpen} />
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
function useOwnContentState(): SearchContentState {
  const isFocused = useIsFocused();
  const hasOwnPlaces = useRestorePlacesOnReturn();
  const isOwn = isFocused && hasOwnPlaces;
  const current = useAtomValue(contentStateSelector);
  const [shown, setShown] = useState(current);
  if (isOwn && shown !== current) setShown(current);
  return isOwn ? current : shown;
}

/**
 * Restores this screen's places when the traveller comes back from the search for the return, which may have changed
 * them. Returns false until that is done. Leaving causes no re-render, which would delay the next screen.
 */
function useRestorePlacesOnReturn(): boolean {
  const store = useStore();
  const putBack = useRef<() => void>(undefined);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useFocusEffect(
    useCallback(() => {
      if (putBack.current) {
        putBack.current();
        putBack.current = undefined;
        redraw();
      }
      return () => {
        const [from, to] = [store.get(fromAtom), store.get(toAtom)];
        putBack.current = () => {
          // After the login has ended, the places stay hidden until the same traveller is back.
          if (!isSelectedPlace(from) || !isSelectedPlace(to) || store.get(endedLoginAtom) !== null) return;
          store.set(fromAtom, from);
          store.set(toAtom, to);
        };
      };
    }, [store]),
  );
  // Forget the places when another traveller signs in. Signing in to buy, or again, keeps them.
  useWhenTravellerLeaves(() => {
    putBack.current &&= doNothingAndReturnUndefined;
  }, dataOwnerAtom);
  return putBack.current === undefined;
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
