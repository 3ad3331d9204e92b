import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useItineraries } from '../../../travel/search/itinerary-context/useItineraries';
import { searchQueryState } from '../../../travel/search/searchAtoms';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { runEach } from './runEach';

/** Empties the search and leaves its results, so that the next journey begins anew. */
export function useResetSearch(): () => void {
  const navigation = useNavigation();
  const { resetSearchField } = useTravelPlannerFrontSearchField();
  const { resetItineraries } = useItineraries();
  const resetSearchQuery = useSetAtom(searchQueryState);
  return () =>
    runEach({
      tabStack: () => tryToResetCurrentTabStack(navigation),
      searchField: resetSearchField,
      searchQuery: () => resetSearchQuery(RESET),
      itineraries: resetItineraries,
    });
}
