import { memo } from 'react';
import { getMomentForDepartureSelection } from '../../../travel/search/departureSelection';
import { useSearchTime } from '../../../travel/search/itinerary-context/useItineraries';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { ItinerariesComponent } from './ItinerariesComponent';
import { useForcedScrollViewMargin } from './scrollValues';
import { useJourneysOfSearch } from './useJourneysOfSearch';

interface ItinerariesContainerProps {
  searchQuery: SearchQuery;
  onOpenSearchSettings: () => void;
}

/** Searches what the screen asks for and shows what is found. */
export const ItinerariesContainer = memo(function ItinerariesContainer({
  searchQuery,
  onOpenSearchSettings,
}: ItinerariesContainerProps) {
  const { itineraryState, refresh, fetchEarlier, fetchLater } = useJourneysOfSearch(searchQuery);
  const [margin] = useForcedScrollViewMargin();
  return (
    <ItinerariesComponent
      itineraryState={itineraryState}
      searchQuery={searchQuery}
      searchTime={getMomentForDepartureSelection(useSearchTime())}
      offsetTop={margin?.top ?? 0}
      onOpenSearchSettings={onOpenSearchSettings}
      onFetchEarlierItineraries={fetchEarlier}
      onFetchLaterItineraries={fetchLater}
      onRefresh={refresh}
    />
  );
});
